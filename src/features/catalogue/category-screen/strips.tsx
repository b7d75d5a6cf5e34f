import { memo, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Gradient } from '@/components/media/Gradient';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { categoryStyles } from './categoryStyles';
import { SectionTitle } from './SectionTitle';
import type { CategoryListItem, CategoryTarget } from './useGetCategory';

/** One for each recommendation that is shown. */
const CHIP_COLORS = [
  ['#F77E2D', '#F99B5D'],
  ['#009DDA', '#0FBCFF'],
  ['#03B3A8', '#04E7D9'],
  ['#8FB812', '#B5E817'],
  ['#7C5BA9', '#977DBB'],
] as const;

interface Props<Field extends 'categories' | 'brands'> {
  data: CategoryListItem[Field] | undefined;
  onPress: (target: CategoryTarget) => void;
}

function Strip({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <StackView>
      <SectionTitle title={title} />
      <ScrollArea horizontal contentContainerStyle={categoryStyles.strip}>
        {children}
      </ScrollArea>
    </StackView>
  );
}

export const CategoryRecommendationView = memo(function CategoryRecommendationView({
  data,
  onPress,
}: Props<'categories'>) {
  if (!data?.length) return null;
  return (
    <Strip title={translate('section_title.category_recommendation')}>
      {CHIP_COLORS.map((colors, position) => {
        const entry = data[position];
        return (
          entry && (
            <TouchableOsResponsive
              key={colors[0]}
              testID="btnCategoryChip"
              role="button"
              onPress={() => onPress(entry.appScreen)}
            >
              <Gradient colors={colors} locations={[0.7, 1]} angle={90} style={styles.chip}>
                <AppText font="base12PoppinsBold" color={Colors.white}>
                  {entry.name}
                </AppText>
              </Gradient>
            </TouchableOsResponsive>
          )
        );
      })}
    </Strip>
  );
});

export const BrandChoiceView = memo(function BrandChoiceView({ data, onPress }: Props<'brands'>) {
  if (!data?.length) return null;
  return (
    <Strip title={translate('section_title.brand_choice')}>
      {data.map(({ name, image, appScreen }) => (
        <TouchableOsResponsive
          key={name}
          testID="btnCategoryBrand"
          accessibilityLabel={name}
          onPress={() => onPress(appScreen)}
          style={styles.logo}
        >
          <Picture source={image} width="100%" height="100%" />
        </TouchableOsResponsive>
      ))}
    </Strip>
  );
});

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: theme.space.medium,
    paddingVertical: theme.space.small,
    borderRadius: Metrics.radius.medium,
  },
  logo: {
    width: 60,
    height: 40,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: Metrics.radius.small,
  },
});

import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Accordion } from '@/components/lists/Accordion';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { answerHtml } from './answerHtml';
import { Answer, type FaqEntry, Question } from './faqViews';

const SHOWN_QUESTIONS = 4;

interface Props {
  data: readonly FaqEntry[];
  onLoadMore?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const ProductFAQSectionView = memo(function ProductFAQSectionView({
  data,
  onLoadMore,
  style,
  testID,
}: Props) {
  const count = data.length;
  return (
    <View testID={testID} style={[styles.section, style]}>
      <AppText testID="txtTitle" role="heading" font="base16PoppinsSemiBold" color={Colors.black900}>
        {translate('detail_product.faq_title', { count })}
      </AppText>
      <Accordion
        data={data.slice(0, SHOWN_QUESTIONS)}
        renderHeader={({ question }, isExpanded) => <Question text={question} isExpanded={isExpanded} />}
        renderBody={({ answer }) => <Answer html={answerHtml(answer, '<p>')} inset={theme.space.small} />}
      />
      {count > SHOWN_QUESTIONS && (
        <TouchableOsResponsive testID="btnMore" role="button" onPress={onLoadMore} style={styles.more}>
          <AppText testID="txtMore" font="base14SemiBold" color={Colors.blue500}>
            {translate('detail_product.see_all_faq', { count })}
          </AppText>
        </TouchableOsResponsive>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { padding: theme.space.large, backgroundColor: Colors.white },
  more: { alignSelf: 'center', paddingTop: theme.space.large },
});

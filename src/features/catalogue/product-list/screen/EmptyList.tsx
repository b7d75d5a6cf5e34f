/*
 * Fills the place of a product list without products: the list type's picture, and below it an
 * explanation. The `plp` flag chooses between the newer advice, which has a button, and the older
 * plain notice. For the advice, `useWayOut` finds the likely cause in the shared filter and search
 * data and pairs it with an action, and `Advice` turns both into texts and a button.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { ProductType } from '@/config/ProductType';
import { type TranslationKey, translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { useAction, useFilterCountData, useSearchData } from '../context/ProductListProvider';
import { LegacyNotice } from '../legacy/LegacyNotice';
import { ListPicture } from './ListPicture';

interface Props {
  type: ProductType;
  onChangeSearch: () => void;
}

export function EmptyList({ type, onChangeSearch }: Props) {
  return (
    <View testID="emptyContainer">
      <ListPicture type={type} isTall={!FeatureFlags.plp} />
      {FeatureFlags.plp ? <Advice onChangeSearch={onChangeSearch} /> : <LegacyNotice about="empty" />}
    </View>
  );
}

interface WayOut {
  /**
   * Becomes part of the translation keys, as in `search.filter_empty_title` and
   * `search.filter_empty_subtitle`, so a new cause needs both texts.
   */
  cause: 'filter' | 'search' | 'default';
  button: TranslationKey;
  onPress: () => void;
}

/**
 * The order is the rule: filters are blamed before the keyword, and going back is the last resort.
 * With two filters and a keyword the button resets the filters; if the count is then 0 and the
 * list still empty, it offers to change the search.
 */
function useWayOut(onChangeSearch: () => void): WayOut {
  const { goBack } = useAppNavigation();
  const { resetFilter } = useAction();
  const keyword = useSearchData()?.keyword;
  // This hook may stand in the condition because no return comes before it, so it runs on each
  // render.
  if (useFilterCountData() > 0)
    return { cause: 'filter', button: 'search.reset_filter', onPress: resetFilter };
  if (keyword) return { cause: 'search', button: 'search.change_search', onPress: onChangeSearch };
  return { cause: 'default', button: 'search.goto_home', onPress: goBack };
}

/**
 * A component of its own, so that the hooks of `useWayOut` run only in the layout that needs them.
 */
function Advice({ onChangeSearch }: Pick<Props, 'onChangeSearch'>) {
  const { cause, button, onPress } = useWayOut(onChangeSearch);
  return (
    <View style={styles.advice}>
      <Picture source={Images.plpEmptyState} size={140} style={styles.picture} />
      <AppText font="base16PoppinsSemiBold" align="center">
        {translate(`search.${cause}_empty_title`)}
      </AppText>
      <AppText testID="txtEmptyMessage" color={Colors.black500} align="center">
        {translate(`search.${cause}_empty_subtitle`)}
      </AppText>
      <Button text={translate(button)} onPress={onPress} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  advice: {
    alignItems: 'center',
    gap: theme.space.xxs,
    paddingVertical: 96,
    paddingHorizontal: theme.space.large,
  },
  picture: { marginBottom: theme.space.medium },
  button: { minWidth: 180, marginTop: theme.space.large },
});

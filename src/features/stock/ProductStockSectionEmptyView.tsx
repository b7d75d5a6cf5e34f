/*
 * Shows the notice for a product without stock, with two ways on: a reminder or a pre-order. Both
 * presses go straight to the caller's callbacks, and nothing here checks whether either is
 * possible for the product.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonSize } from '@/components/buttons/Button';
import { ButtonLight } from '@/components/buttons/ButtonLight';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  onPressRemindMe: () => void;
  onPressPreOrder: () => void;
}

export function ProductStockSectionEmptyView({ onPressRemindMe, onPressPreOrder }: Props) {
  // Shared by both buttons so that they stay alike. The style's flex of 1 splits the row evenly
  // between them, whatever the length of their labels.
  const look = { buttonSize: ButtonSize.SMALL, style: styles.button };
  return (
    <View testID="viewInfoStockEmpty" style={styles.box}>
      <AppText font="base14PoppinsMedium">{translate('stock.empty_title')}</AppText>
      <AppText font="base12Regular" color={Colors.black500} lineHeight={18}>
        {translate('stock.empty_message_new')}
      </AppText>
      <View style={styles.buttons}>
        <ButtonLight
          {...look}
          image={Images.bell}
          text={translate('remindme.title')}
          onPress={onPressRemindMe}
        />
        <ButtonLight
          {...look}
          image={Images.timer}
          text={translate('preorder.title')}
          onPress={onPressPreOrder}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: theme.space.xxxs,
    padding: theme.space.medium,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.gray05,
  },
  buttons: { flexDirection: 'row', gap: theme.space.xs, marginTop: theme.space.small },
  button: { flex: 1 },
});

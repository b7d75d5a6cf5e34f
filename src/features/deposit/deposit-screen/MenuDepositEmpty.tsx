import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export function MenuDepositEmpty({
  testID,
  onPressStartShop,
}: {
  testID: string;
  onPressStartShop: () => void;
}) {
  return (
    <View testID={testID} style={styles.block}>
      <Picture testID="imgEmpty" source={Images.emptyData} size={100} />
      <AppText testID="txtEmptyTitle" font="base16PoppinsSemiBold">
        {translate('deposit.no_deposit')}
      </AppText>
      <Button testID="btnStartShop" text={translate('cart.start')} onPress={onPressStartShop} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center', gap: theme.space.large, marginTop: 120 } });

import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

const KINDS = {
  emptyData: { picture: Images.emptyData, title: 'search.no_data', text: 'history.empty_text_3' },
  emptyResult: { picture: Images.emptySearchColor, title: 'search.no_result', text: 'history.empty_text_4' },
} as const;

export function PurchaseHistoryEmptyData({
  type,
  onPress,
}: {
  type: keyof typeof KINDS;
  onPress: () => void;
}) {
  const { picture, title, text } = KINDS[type];
  return (
    <View style={styles.column}>
      <Picture source={picture} size={180} />
      <AppText font="base16PoppinsSemiBold" align="center">
        {translate(title)}
      </AppText>
      <AppText font="base12Regular" color={Colors.black500} align="center">
        {translate(text)}
      </AppText>
      <SkyButton onPress={onPress} style={styles.button}>
        {translate('cart.start')}
      </SkyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: theme.space.small, padding: theme.space.large, paddingTop: 72 },
  button: { width: 200, height: 42, marginTop: theme.space.large },
});

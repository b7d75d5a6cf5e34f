import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useLatch } from '@/components/hooks/useLatch';
import { Picture } from '@/components/media/Picture';
import { useTopModalId } from '@/components/overlays/overlayStack';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export type FlashSaleStatus = 'end' | 'sold-out';

interface Props {
  status: FlashSaleStatus;
  onClosed: () => void;
}

/** Shown by mounting it. A sale can end at any moment, so it waits until nothing covers the page. */
export function FlashSaleStatusPopUp({ status, onClosed }: Props) {
  const isFocused = useIsFocus();
  const isUncovered = useTopModalId() === undefined && isFocused;
  const hasOpened = useLatch(isUncovered, true);
  if (!hasOpened || !isFocused) return null;

  const hasEnded = status === 'end';
  return (
    <BottomSheet onClose={onClosed}>
      <View style={styles.message}>
        <Picture source={hasEnded ? Images.flashSaleEnd : Images.flashSaleSoldOut} size={140} />
        <AppText font="base18PoppinsSemiBold" align="center">
          {translate(
            hasEnded ? 'detail_product.flash_sale_title_end' : 'detail_product.flash_sale_title_sold_out',
          )}
        </AppText>
        <AppText font="base12Regular" color={Colors.black500} align="center" lineHeight={18}>
          {hasEnded ? (
            <>
              {'Follow akun resmi '}
              <Span face="OpenSansBold">TorvakStore</Span>
              {' supaya tidak\nketinggalan info Flash Sale lainnya!'}
            </>
          ) : (
            translate('detail_product.flash_sale_subtitle_sold_out')
          )}
        </AppText>
      </View>
      <Button text="Oke" onPress={onClosed} style={styles.button} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: theme.space.small, padding: theme.space.xl },
  button: { height: 43, marginHorizontal: theme.space.large, marginBottom: theme.space.large },
});

/*
 * Draws a strip of three captioned pictures joined by two lines. It takes no props and marks no
 * current step: the pictures and captions are fixed, and only the window's width changes the
 * layout.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * The testID also serves as the React key, so it must be unique.
 */
const STEPS = [
  { testID: 'pengirimanSection', picture: Images.checkoutPengiriman, caption: 'Pengiriman' },
  { testID: 'paymentSection', picture: Images.checkoutPaymentMethod, caption: 'Metode Pembayaran' },
  { testID: 'finishSection', picture: Images.checkoutSuccessDisabled, caption: 'Selesai' },
];
const PICTURE = 30;
const STEP_WIDTH = 80;

/** @public */
export function CheckoutPaymentProgress() {
  // In a window 360 wide a quarter is 90: the strip starts 10 from the left, and the pictures are
  // centred at 50, 185 and 320.
  const quarter = useWindowDimensions().width / 4;
  return (
    <View style={[styles.strip, { paddingLeft: quarter - STEP_WIDTH }]}>
      {STEPS.map(({ testID, picture, caption }, index) => (
        <Fragment key={testID}>
          {index > 0 && <View style={[styles.line, { width: quarter + 15 }]} />}
          <View testID={testID} style={styles.step}>
            <Picture source={picture} size={PICTURE} />
            <AppText font="base10Regular" align="center">
              {caption}
            </AppText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingVertical: theme.space.large, backgroundColor: Colors.white },
  step: { width: STEP_WIDTH, alignItems: 'center', gap: theme.space.xxs },
  // It runs from picture to picture, under the wider captions' boxes.
  line: {
    height: 2,
    marginTop: PICTURE / 2 - 1,
    marginHorizontal: (PICTURE - STEP_WIDTH) / 2,
    backgroundColor: Colors.gray30,
  },
});

import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '@/platform/device';

const { width, height } = device.screen;
const isIos = device.os === 'ios';
const spacing = { tiny: 4, small: 8, medium: 12, large: 16, xlarge: 24 } as const;

/** Lengths in layout points. The screen is measured once, as if the phone were held upright. */
export const Metrics = {
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
  marginHorizontal: 20,
  marginVertical: 20,
  baseMargin: 20,
  doubleBaseMargin: 20,
  smallMargin: 5,
  section: 25,
  doubleSection: 50,
  horizontalLineHeight: 1,
  navBarHeight: 54,
  footerBarHeight: 49,
  toastHeight: 49,
  searchInvoiceHeight: 60,
  margin: spacing,
  padding: spacing,
  radius: { tiny: 2, small: 4, medium: 8, large: 12, xlarge: 16 },
  button: { height: 42 },
  text: { tiny: 10, small: 12, medium: 14 },
  icons: { tiny: 15, small: 20, medium: 30, large: 45, xl: 50 },
  images: { small: 20, medium: 40, large: 60, logo: 200 },
  imageEmptyReview: 140,
  marginTopEmpty: 110,
  widthEmpty: 200,
  heightButtonLight: 40,
  borderRadiusButtonLight: 5,
  borderWidthButtonLight: 1,
} as const;

/**
 * The system's bars, which both phones draw over the app. They are no constants: a push to the closed Android app runs
 * the script before there is a window to measure, and the customer may change the kind of navigation while it runs.
 */
export function useBarMetrics() {
  const { top, bottom } = useSafeAreaInsets();
  return { navBarPaddingTop: top, navBarPaddingBottom: bottom, statusBarHeight: isIos ? 0 : top };
}

/** The style that ends a view's content `gap` above the system's navigation area. */
export function useBottomPadding(gap = 0) {
  const paddingBottom = useBarMetrics().navBarPaddingBottom + gap;
  return useMemo(() => ({ paddingBottom }), [paddingBottom]);
}

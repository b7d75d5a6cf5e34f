/*
 * Slides a sheet up from the bottom of a dimmed window, with an optional header, body, footer and
 * button. The content is laid out at its own height and measured; `resize` then animates the
 * clipping box around it to that height. The back key, backdrop, close button and ref all go
 * through `requestClose`, which starts the slide to 0, after which `onClose` lets the parent
 * unmount the sheet. The space inside the keyboard-avoiding view is measured as well and limits
 * the height.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useKeyboardHeight } from '@/components/hooks/useKeyboardHeight';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { FadeIn } from '@/components/overlays/FadeIn';
import { SheetWindow } from '@/components/overlays/SheetWindow';
import { Touchable } from '@/components/touchables/Touchable';
import { clamp } from '@/components/utils/clamp';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { SheetHeader, type SheetHeaderProps } from './SheetHeader';
import { useSheetHeight } from './useSheetHeight';

export interface BottomSheetHandle {
  /**
   * Passes the same gate as a tap on the backdrop, so it does nothing while `disableBackdropPress`
   * is set.
   */
  hideRef(): void;
}

export interface BottomSheetProps extends SheetHeaderProps {
  ref?: Ref<BottomSheetHandle>;
  /** Gives an untitled scrolling sheet the header row. */
  withCloseIcon?: boolean;
  /**
   * Takes effect on a sheet with a title or `useView`; for other sheets `withCloseIcon` alone
   * decides.
   */
  hideHeader?: boolean;
  /** The body is a plain view, for content that scrolls by itself. */
  useView?: boolean;
  /** A fixed height. Without it the sheet is as high as its content. */
  size?: { width?: number; height: number };
  /**
   * Raises the height limit from `CAP` to `FULL_CAP`; the sheet still shrinks to shorter content.
   */
  fitToScreen?: boolean;
  /**
   * Takes effect on a titled sheet; an untitled one goes on scrolling.
   */
  disableScroll?: boolean;
  disableKeyboardAvoiding?: boolean;
  useKeyboardVerticalOffset?: boolean;
  onKeyboardChange?: (height: number) => void;
  /** Ignores every close request; only the parent can remove the sheet. */
  disableBackdropPress?: boolean;
  /** Runs when the closing animation has ended. The parent then unmounts the sheet. */
  onClose?: () => void;
  onLayoutBackdrop?: (event: LayoutChangeEvent) => void;
  onLayoutContent?: (event: LayoutChangeEvent) => void;
  footerComponent?: ReactNode;
  withButtonBottom?: boolean;
  buttonTextBottom?: string;
  buttonLoadingBottom?: boolean;
  onPressButtonBottom?: () => void;
  testID?: string;
  children?: ReactNode;
}

const MIN_HEIGHT = 100;
/**
 * On a screen 800 high, 80% is 640 and the limit of 500 wins; on one 600 high the limit is 480.
 * Both caps are computed once, when the module loads.
 */
const CAP = Math.min(500, 0.8 * Metrics.screenHeight);
const FULL_CAP = 0.87 * Metrics.screenHeight;
const EXTRA_KEYBOARD_OFFSET = 300;

/** Shown by mounting it. A sheet that opens over another is rendered among that one's children. */
export function BottomSheet({ ref, onClose, onKeyboardChange, ...props }: BottomSheetProps) {
  const { navBarPaddingTop, navBarPaddingBottom } = useBarMetrics();
  const { height, resize, close } = useSheetHeight(onClose);
  // Starts at the full screen height, so that until the first layout is reported the caps alone
  // limit the sheet.
  const [room, setRoom] = useState<number>(Metrics.screenHeight);
  const keyboardHeight = useKeyboardHeight();

  const reportKeyboard = useLatestCallback((value: number) => onKeyboardChange?.(value));
  // Runs after mounting too, so the parent also hears the initial height. `void` keeps the effect
  // from returning a value, which React would take for a cleanup.
  useEffect(() => void reportKeyboard(keyboardHeight), [reportKeyboard, keyboardHeight]);

  const requestClose = () => {
    if (!props.disableBackdropPress) close();
  };
  // Without a dependency list the handle is renewed on each render, and so follows the current
  // `disableBackdropPress`.
  useImperativeHandle(ref, () => ({ hideRef: requestClose }));

  // With a room of 420 and a top padding of 40, the sheet stops at 380 even though `CAP` may allow
  // 500. This keeps its top edge below the upper bar.
  const maxHeight = Math.min(props.fitToScreen ? FULL_CAP : CAP, room - navBarPaddingTop);
  const isAboveKeyboard = keyboardHeight > 0 && !props.disableKeyboardAvoiding;
  // The bottom bar needs no padding while the sheet stands above the keyboard. With keyboard
  // avoiding off the sheet stays down, and so does its padding.
  const paddingBottom = isAboveKeyboard ? 0 : navBarPaddingBottom;
  // The requested height excludes the bottom padding: 300 with a padding of 20 becomes 320, then
  // is held between `MIN_HEIGHT` and `maxHeight`. Without `size`, the content picks its height
  // within the same limits.
  const bounds = props.size
    ? { height: clamp(props.size.height + paddingBottom, MIN_HEIGHT, maxHeight) }
    : { minHeight: MIN_HEIGHT, maxHeight };

  return (
    <SheetWindow onRequestClose={requestClose}>
      <FadeIn style={styles.overlay}>
        <SafeKeyboardView
          enabled={!props.disableKeyboardAvoiding}
          offset={props.useKeyboardVerticalOffset ? EXTRA_KEYBOARD_OFFSET : 0}
        >
          <View style={styles.fill} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
            <Touchable
              testID="viewBtmSheetBackdrop"
              accessible={false}
              {...(props.disableBackdropPress
                ? { importantForAccessibility: 'no' }
                : { accessibilityLabel: 'Tutup' })}
              activeOpacity={1}
              onPress={requestClose}
              onLayout={props.onLayoutBackdrop}
              style={styles.backdrop}
            />
            <Animated.View
              testID={props.testID}
              onLayout={props.onLayoutContent}
              style={[styles.box, { height }]}
            >
              <View
                onLayout={({ nativeEvent }) => resize(nativeEvent.layout.height)}
                style={[styles.content, bounds, { paddingBottom }]}
              >
                <SheetContent {...props} onPressClose={requestClose} />
              </View>
            </Animated.View>
          </View>
        </SafeKeyboardView>
      </FadeIn>
    </SheetWindow>
  );
}

/**
 * Stacks the parts inside the measured view. Whatever changes their height here leads to a new
 * measure, and with it to a new slide of the box.
 */
function SheetContent(props: BottomSheetProps & { onPressClose: () => void }) {
  const { title, useView, children } = props;
  const hasHeader = title || useView ? !props.hideHeader : props.withCloseIcon;
  // A fixed height is filled by the body. Otherwise the body takes its content's height and
  // shrinks once `maxHeight` is reached, which leaves the footer and button in view.
  const body = props.size ? styles.fill : styles.fittedBody;
  return (
    <>
      {hasHeader && <SheetHeader {...props} />}
      {useView ? (
        <View style={[body, styles.gapBelow]}>{children}</View>
      ) : (
        <ScrollView
          bounces={false}
          scrollEnabled={!(title && props.disableScroll)}
          keyboardShouldPersistTaps={title ? 'handled' : 'never'}
          style={body}
          contentContainerStyle={title ? styles.gapBelow : undefined}
        >
          {children}
        </ScrollView>
      )}
      {props.footerComponent ? (
        <View style={device.os === 'android' && styles.androidFooter}>{props.footerComponent}</View>
      ) : null}
      {props.withButtonBottom && (
        <Button
          testID="btnBtmSheet"
          text={props.buttonTextBottom}
          loading={props.buttonLoadingBottom}
          onPress={props.onPressButtonBottom}
          style={styles.button}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: Colors.black40 },
  fill: { flex: 1 },
  // It takes the focus when the modal opens, and must not show a ring for it.
  backdrop: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  box: {
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: Colors.white,
  },
  // Out of the flow, so that it keeps its own height while the box around it slides.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
  fittedBody: { flexGrow: 0, flexShrink: 1 },
  gapBelow: { paddingBottom: theme.space.small },
  androidFooter: { paddingBottom: theme.space.large },
  button: { margin: theme.space.large, marginTop: theme.space.small },
});

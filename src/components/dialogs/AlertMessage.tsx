import { type Ref, useImperativeHandle, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardHeight } from '@/components/hooks/useKeyboardHeight';
import { useTimeout } from '@/components/hooks/useTimeout';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { FadeIn } from '@/components/overlays/FadeIn';
import { Notice } from '@/components/overlays/Notice';
import { useTopModalId } from '@/components/overlays/overlayStack';
import { Announcement } from '@/components/text/Announcement';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { appState } from '@/platform/appState';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';

const PICTURES = {
  Success: Images.success,
  Error: Images.error3,
  Info: Images.errorExclamation,
  InfoError: Images.infoError,
};

export interface AlertMessageOptions {
  message?: string | null;
  imageType?: keyof typeof PICTURES;
  /** Takes the place of the picture of `imageType`. */
  image?: PictureSource;
  label?: { name: string; onClick: () => void };
}

export interface AlertMessageHandle {
  showAlert(options: AlertMessageOptions): void;
  hideAlert(): void;
}

interface Props {
  ref: Ref<AlertMessageHandle>;
  duration?: number;
  /** Added to the distance from the bottom of the parent. */
  bottom?: number;
  addSafeArea?: boolean;
}

/** The toast. Those asked for while one is showing wait their turn. */
export function AlertMessage({ ref, duration = 2500, bottom = 0, addSafeArea = true }: Props) {
  const { navBarPaddingBottom } = useBarMetrics();
  const [queue, setQueue] = useState<{ id: number; options: AlertMessageOptions }[]>([]);
  const lastId = useRef(0);
  const hideAlert = () => setQueue((toasts) => toasts.slice(1));
  const showAlert = (options: AlertMessageOptions) => {
    const id = ++lastId.current;
    setQueue((toasts) => [...toasts, { id, options }]);
  };
  useImperativeHandle(ref, () => ({ showAlert, hideAlert }));

  const [current] = queue;
  if (!current) return null;
  return (
    <Toast
      key={current.id}
      {...current.options}
      duration={duration}
      bottom={bottom}
      inset={addSafeArea ? navBarPaddingBottom : 0}
      onEnd={hideAlert}
    />
  );
}

interface ToastProps extends AlertMessageOptions {
  duration: number;
  bottom: number;
  inset: number;
  onEnd: () => void;
}

function Toast({ message, imageType, image, label, duration, bottom, inset, onEnd }: ToastProps) {
  const { navBarPaddingTop } = useBarMetrics();
  // It waits for a customer who is in another app, and is then there for its full time.
  const isAppInFront = useSyncExternalStore(appState.subscribe, appState.current) === 'active';
  useTimeout(onEnd, isAppInFront ? duration : null);
  const keyboardHeight = useKeyboardHeight();
  // Over a sheet it moves to the top, clear of the sheet's own buttons.
  const isOverModal = useTopModalId() !== undefined;
  const place = isOverModal ? { top: navBarPaddingTop } : { bottom: bottom + (keyboardHeight || inset) };
  const picture = image ?? (imageType && PICTURES[imageType]);

  return (
    // Outside, since a notice moves into each modal that opens, and would be said again there.
    <Announcement>
      <Notice>
        <FadeIn testID="alertMessage" role="alert" style={[styles.row, place]}>
          <View style={styles.bar}>
            <View style={styles.body}>
              {picture ? <Picture testID="imgIcon" source={picture} size={Metrics.icons.small} /> : null}
              {message ? (
                <AppText testID="txtMessage" color={Colors.white} style={styles.message}>
                  {message}
                </AppText>
              ) : null}
            </View>
            {label && (
              <Touchable
                testID="btnLabel"
                role="button"
                hitSlop={Metrics.margin.medium}
                onPress={label.onClick}
              >
                <AppText font="base14SemiBold" color={Colors.blue300}>
                  {label.name}
                </AppText>
              </Touchable>
            )}
          </View>
        </FadeIn>
      </Notice>
    </Announcement>
  );
}

// Only the label takes taps, so a toast never blocks the button that it lies over.
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 20,
    elevation: 24,
    padding: Metrics.margin.large,
    pointerEvents: 'box-none',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.margin.small,
    padding: Metrics.padding.medium,
    borderRadius: 6,
    backgroundColor: '#333333EB',
    pointerEvents: 'box-none',
  },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.margin.small,
    pointerEvents: 'none',
  },
  message: { flex: 1 },
});

/*
 * Shows an alert with a single button that its owner opens through a ref, and picks from the
 * message text what OK does besides closing. `showAlert` puts the alert into state, on iOS by way
 * of `showLater`, and nothing is rendered while that state is empty. Messages are compared with
 * translated text, so a caller must pass the string that `translateOrFallback` gives for a key,
 * not the key itself.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { useDebounce } from '@/components/hooks/useDebounce';
import { Picture } from '@/components/media/Picture';
import { Popup, ScreenPopup } from '@/components/overlays/Popup';
import { AppText } from '@/components/text/AppText';
import { translateOrFallback } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';

/**
 * Affects the looks alone: `normal` has a heading in place of a picture.
 */
type AlertType = 'error' | 'success' | 'normal';

interface Alert {
  /**
   * When empty or null, the text for `error.undefined` is shown instead.
   */
  message?: string | null;
  type: AlertType;
  onClose?: () => void;
}

export interface AlertDialogHandle {
  showAlert(message: Alert['message'], type: AlertType, onClose?: () => void): void;
}

/** Lets a modal that is just closing leave first. */
const IOS_DELAY_MS = 100;

const isAddressSaved = (message: Alert['message']) =>
  message === translateOrFallback('address.success_add_address') ||
  message === translateOrFallback('address.add_success');

interface Props {
  ref: Ref<AlertDialogHandle>;
  /** Otherwise an alert waits until the customer is back on the screen that it is for. */
  isForEveryScreen?: boolean;
}

export function AlertDialog({ ref, isForEveryScreen }: Props) {
  const navigation = useAppNavigation();
  const [alert, setAlert] = useState<Alert>();
  const showLater = useDebounce((next: Alert) => setAlert(next), IOS_DELAY_MS);

  useImperativeHandle(
    ref,
    () => ({
      showAlert(message, type, onClose) {
        // The alert is dropped altogether, so its `onClose` is not called either.
        if (message === translateOrFallback('error.not_authenticated')) return;
        // There is no queue: a new alert replaces the one on show, and the `onClose` of the old
        // one is lost.
        const show = device.os === 'ios' ? showLater : setAlert;
        show({ message, type, onClose });
      },
    }),
    [showLater],
  );

  if (!alert) return null;
  const { message, type, onClose } = alert;
  const Frame = isForEveryScreen ? Popup : ScreenPopup;

  const confirm = () => {
    // Clearing comes first, so that an alert opened from within `onClose` is not wiped by this
    // update.
    setAlert(undefined);
    if (isAddressSaved(message)) navigation.goBack();
    // An expired session leads to the login screen only if the caller passed an `onClose`, which
    // is then skipped; without one, OK just closes. `BERANDA` is visited first, so the login
    // screen is not opened straight from the screen that raised the alert.
    if (onClose && message === translateOrFallback('error.expired')) {
      navigation.navigate('BERANDA');
      navigation.navigate('LoginScreen');
    } else {
      onClose?.();
    }
  };

  return (
    <Frame>
      <View testID="alertDialog" style={styles.card}>
        {type === 'normal' ? (
          <AppText font="base14Bold">{translateOrFallback('TorVak')}</AppText>
        ) : (
          <Picture source={type === 'success' ? Images.success : Images.alert} width={68} height={60} />
        )}
        <AppText
          role="alert"
          font="base12Regular"
          color={Colors.blue130}
          align="center"
          lineHeight={19}
          style={styles.message}
        >
          {message || translateOrFallback('error.undefined')}
        </AppText>
        <SkyButton style={styles.button} onPress={confirm}>
          {translateOrFallback('ok')}
        </SkyButton>
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 320,
    paddingVertical: 30,
    alignItems: 'center',
    borderRadius: 2,
    backgroundColor: Colors.white,
  },
  message: { marginTop: 14, paddingHorizontal: 20 },
  button: { width: 100, marginTop: 20 },
});

import { type ReactNode, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/components/feedback/ErrorBoundary';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useTimeout } from '@/components/hooks/useTimeout';
import { isRunningOnJest } from '@/components/utils/isRunningOnJest';
import { device } from '@/platform/device';
import { useIsPopupOpen, useOverlays, useTopModalId } from './overlayStack';

interface Props {
  overlayId: number;
  onRequestClose?: () => void;
  children?: ReactNode;
}

/** iOS drops a modal that is presented while another is still leaving, and never tries it again. */
const HAND_OVER_MS = 60;

/** The platform's modal. The top one also draws the open popups and notices. */
export function ModalWindow({ overlayId, onRequestClose, children }: Props) {
  const isTop = useTopModalId() === overlayId;
  const isCovered = useIsPopupOpen();
  const [isWaiting, setIsWaiting] = useState(device.os === 'ios' && !isRunningOnJest());
  useTimeout(() => setIsWaiting(false), isWaiting ? HAND_OVER_MS : null);
  const requestClose = () => {
    if (!isCovered) onRequestClose?.();
  };
  useHardwareBackPress(() => {
    if (isTop) requestClose();
    return isTop;
  });

  if (isWaiting) return null;
  // Without the platform's animation, a modal has left by the time that the next one has waited.
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={requestClose}
    >
      <View
        aria-hidden={isCovered}
        // A view that exists only while it hides would take the keyboard from a field, by moving that into itself.
        collapsable={false}
        onAccessibilityEscape={requestClose}
        style={styles.content}
      >
        {children}
      </View>
      {isTop && <Guests />}
    </Modal>
  );
}

function Guests() {
  return useOverlays().map(({ id, content, fail }) => (
    <ErrorBoundary key={id} onError={fail}>
      {content}
    </ErrorBoundary>
  ));
}

const styles = StyleSheet.create({ content: { flex: 1 } });

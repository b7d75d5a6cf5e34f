import { Fragment, type ReactNode } from 'react';
import { Modal } from 'react-native';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { isPopupOpen, useOverlays, useTopModalId } from './overlayStack';

interface Props {
  overlayId: number;
  onRequestClose?: () => void;
  children?: ReactNode;
}

/** The platform's modal. The top one also draws the open popups and notices. */
export function ModalWindow({ overlayId, onRequestClose, children }: Props) {
  const isTop = useTopModalId() === overlayId;
  const requestClose = () => {
    if (!isPopupOpen()) onRequestClose?.();
  };
  useHardwareBackPress(() => {
    if (isTop) requestClose();
    return isTop;
  });

  // Without the platform's animation, iOS can present the next modal as soon as this one has gone.
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={requestClose}
    >
      {children}
      {isTop && <Guests />}
    </Modal>
  );
}

function Guests() {
  return useOverlays().map(({ id, content }) => <Fragment key={id}>{content}</Fragment>);
}

import { ModalWindow } from './ModalWindow';
import { useOverlay, useTopModalId } from './overlayStack';

/**
 * Mounted once, at the root, to present the popups of every screen. iOS takes a covered screen out of the
 * window, from where it could present nothing; and a dialog that follows a loader keeps the loader's modal.
 */
export function PopupHost() {
  const id = useOverlay('host');
  return useTopModalId() === id ? <ModalWindow overlayId={id} /> : null;
}

import type { ReactNode } from 'react';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { ModalWindow } from './ModalWindow';
import { useOverlay } from './overlayStack';

interface Props {
  onRequestClose: () => void;
  children: ReactNode;
}

/**
 * A modal that belongs to its screen, and is away while that is covered: it would lie over the other screen,
 * and iOS cannot present from a covered one. The children are mounted anew, so keep entered values above it.
 */
export function SheetWindow(props: Props) {
  return useIsFocus() ? <PresentedWindow {...props} /> : null;
}

function PresentedWindow(props: Props) {
  return <ModalWindow overlayId={useOverlay('sheet')} {...props} />;
}

import { useAfterPaint } from '@/components/hooks/useAfterPaint';

/** About one row of product cards. */
const DRAW_DISTANCE = 400;

/** A list's `drawDistance` that shows the first visible rows before those below the fold are drawn. */
export const useDrawDistance = (hasContent: boolean) =>
  useAfterPaint(hasContent, false) ? DRAW_DISTANCE : 0;

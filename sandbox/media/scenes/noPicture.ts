/*
 * Draws a fixed 480 by 480 placeholder: a grey framed landscape with hills and sun.
 */
import { circle, path, rect, svg } from '../svg';

export const drawNoPicture = (): string =>
  svg(480, 480, [
    rect(0, 0, 480, 480, 0, '#f1f3f5'),
    rect(140, 160, 200, 160, 18, '#dde1e6'),
    circle(290, 205, 18, '#f8f9fa'),
    path('M160 300l52-76l40 54l24-28l44 50z', '#b8c0c9'),
  ]);

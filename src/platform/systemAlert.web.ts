/*
 * Draws the alert as a dialog in the page, without a heading when the title is empty.
 */
import type { SystemAlert } from './systemAlert';
import { createElement, showDialog } from './virtual-device/dom';

export const systemAlert: SystemAlert = {
  show(title, message, buttons) {
    const heading = title ? [createElement('strong', '', title)] : [];
    showDialog('systemAlert', [...heading, createElement('div', '', message)], buttons);
  },
};

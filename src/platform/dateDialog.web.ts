/*
 * Shows a browser date field in a dialog of the virtual device. The promise settles when a button
 * is pressed: "Batal" gives null, "OK" whatever `readField` makes of the field at that moment.
 */
import type { DateDialog } from './dateDialog';
import { readField, toFieldValue } from './virtual-device/dateInput';
import { createElement, showDialog } from './virtual-device/dom';

export const dateDialog: DateDialog = {
  open: ({ value, maximumDate }) =>
    new Promise((resolve) => {
      const field = createElement('input', 'padding:8px;font:inherit');
      Object.assign(field, { type: 'date', value: toFieldValue(value), max: toFieldValue(maximumDate) });
      showDialog(
        'dateDialog',
        [field],
        [
          { text: 'Batal', onPress: () => resolve(null) },
          { text: 'OK', onPress: () => resolve(readField(field)) },
        ],
      );
    }),
};

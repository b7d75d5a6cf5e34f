import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

export interface DateDialog {
  /** Android's dialog; iOS draws a `DateSelector` instead. Null when it is dismissed or cannot open. */
  open(options: { value: Date; maximumDate: Date }): Promise<Date | null>;
}

export const dateDialog: DateDialog = {
  open: (options) =>
    new Promise((resolve) => {
      DateTimePickerAndroid.open({
        ...options,
        mode: 'date',
        onValueChange: (_, date) => resolve(date),
        onDismiss: () => resolve(null),
        onError: () => resolve(null),
      });
    }),
};

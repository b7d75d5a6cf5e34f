import { Alert } from 'react-native';

export interface SystemAlert {
  /** Only one of its buttons closes it. */
  show(title: string, message: string, buttons: { text: string; onPress?: () => void }[]): void;
}

export const systemAlert: SystemAlert = {
  show: (title, message, buttons) => Alert.alert(title, message, buttons, { cancelable: false }),
};

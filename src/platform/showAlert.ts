import { Alert } from 'react-native';

export type AlertButton = { text: string; style?: 'cancel'; onPress?: () => void };

/** The system's own dialog. It stays until a button is pressed. */
export const showAlert = (title: string, message: string, buttons: AlertButton[]) =>
  Alert.alert(title, message, buttons, { cancelable: false });

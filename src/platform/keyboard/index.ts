import { KeyboardController } from 'react-native-keyboard-controller';

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** Settles once it has slid away. */
export const closeKeyboard = (): Promise<void> => KeyboardController.dismiss();

// A browser keeps the focused field in view by itself.
export { Fragment as KeyboardProvider } from 'react';
export { ScrollView as KeyboardAwareScrollView } from 'react-native';

export const closeKeyboard = (): Promise<void> => Promise.resolve();

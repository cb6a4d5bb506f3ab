import { TextInput } from 'react-native';

/** Whether the member types in any field. */
export const isInField = () => Boolean(TextInput.State.currentlyFocusedInput());

import type { TextInputProps } from 'react-native';

/** React Native has no name for this hint that both Android and a browser know. */
export const CITY_AUTOFILL: TextInputProps['autoComplete'] = 'postal-address-locality';

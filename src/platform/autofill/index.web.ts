import type { TextInputProps } from 'react-native';

export const CITY_AUTOFILL: TextInputProps['autoComplete'] = undefined;

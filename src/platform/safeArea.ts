import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NO_INSETS = { bottom: 0, left: 0, right: 0, top: 0 };

/** The strips of the screen that belong to the phone's system. */
export const useInsets = () => use(SafeAreaInsetsContext) ?? NO_INSETS;

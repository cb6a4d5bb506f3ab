import { StatusBar } from 'react-native';

import { useFocus } from '@core/hooks';

/** For a dark screen without a header, which would otherwise set it. */
export function useLightStatusBar(): void {
  useFocus(() => StatusBar.setBarStyle('light-content'));
}

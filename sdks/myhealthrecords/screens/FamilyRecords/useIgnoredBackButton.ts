import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBackPress } from '@platform/backButton';

/** Android's back button does nothing while this screen is in front. The header's still goes back. */
export function useIgnoredBackButton(): void {
  useFocusEffect(useCallback(() => onBackPress(() => true), []));
}

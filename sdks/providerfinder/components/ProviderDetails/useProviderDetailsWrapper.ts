/*
 * Supplies the details wrapper with its content, styles and share handler, and while the screen
 * has focus turns a press of the back button into a dismissal. What `onBackPress` returns is
 * handed to `useFocusEffect` as the cleanup, which runs on blur and whenever `onDismiss` changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBackPress } from '@platform/backButton';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ListedProvider } from '../../services/types';
import { useShareProviderDetails } from './useShareProviderDetails';

interface ProviderDetailsWrapperOptions {
  onDismiss: () => void;
  provider: ListedProvider;
}

export function useProviderDetailsWrapper({ onDismiss, provider }: ProviderDetailsWrapperOptions) {
  const { content, getIcon, styles, testId, theme } = useProviderFinderContext('providerDetailsWrapper');
  const onSharePress = useShareProviderDetails({ provider });

  // Whatever opens over the details takes the button for itself.
  useFocusEffect(
    useCallback(
      () =>
        onBackPress(() => {
          onDismiss();
          return true;
        }),
      [onDismiss],
    ),
  );

  return { content, getIcon, onSharePress, styles, testId, theme };
}

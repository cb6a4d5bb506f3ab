/*
 * Tracks a tag when the focused screen is about to be removed by a back or pop action; removal by
 * another action is not tracked.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useProviderFinderContext } from '../ProviderFinderContext';

const BACK = ['GO_BACK', 'POP'];

/** Tracks `tag` when the member goes back from the screen. */
export function useTrackNavigationBack({ enabled = true, tag }: { enabled?: boolean; tag: string }): void {
  const { metrics, navigation } = useProviderFinderContext();
  // The function that `addListener` returns serves as the cleanup on blur.
  useFocusEffect(
    useCallback(
      () =>
        navigation.addListener('beforeRemove', ({ data: { action } }) => {
          if (enabled && BACK.includes(action.type)) metrics.trackAction(tag);
        }),
      [enabled, metrics, navigation, tag],
    ),
  );
}

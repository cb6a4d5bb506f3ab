import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the screen around the caller is the one on top. Outside a navigator, where nothing can cover it, it always is. */
export function useIsOnTop(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscriptions = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => subscriptions.forEach((unsubscribe) => unsubscribe?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

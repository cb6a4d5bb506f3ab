import { createContext, use, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useAccessibility } from '@ui';

/** The provider whose details lay over the screen until just now. */
export const ClosedProviderContext = createContext<string | undefined>(undefined);
export const IsOverlayContext = createContext(false);

function useFocusWhen(isWanted: boolean) {
  const { setAccessibilityFocus } = useAccessibility();
  const ref = useRef<HostInstance>(null);
  useEffect(() => (isWanted ? setAccessibilityFocus(ref).cancel : undefined), [isWanted, setAccessibilityFocus]);
  return ref;
}

/** For the provider's name. Details that cover a screen cover the focus, too. */
export const useNameFocus = () => useFocusWhen(use(IsOverlayContext));

/** For a provider's row, which has the focus again once the details are closed. */
export function useRowFocus(providerId: string | undefined) {
  const closedId = use(ClosedProviderContext);
  return useFocusWhen(closedId !== undefined && closedId === providerId);
}

import { useEffect } from 'react';

import { useLocale } from '../../core/hooks';

/** Loads when the screen opens and when the language changes. Back from another screen, the member's choices remain. */
export function useLoadOnOpen(load: () => void): void {
  const locale = useLocale();
  useEffect(load, [load, locale]);
}

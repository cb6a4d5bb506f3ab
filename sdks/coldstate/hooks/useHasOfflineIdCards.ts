import { useState } from 'react';

import { useFocus } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useColdStateContextOnly } from '../ColdStateContext';

/** Asked again at every focus, since cards can be saved or removed while the screen is covered. */
export function useHasOfflineIdCards(): boolean {
  const { getHasOfflineIdCards, logger, navigationHandler } = useColdStateContextOnly();
  const [hasCards, setHasCards] = useState(false);

  useFocus(() => {
    getHasOfflineIdCards?.().then(setHasCards, (error: unknown) =>
      logger.warn('failed to look for saved ID cards', { error }),
    );
  });
  return hasCards && navigationHandler.canLinkTo(AppUrl.IDCARD_OFFLINE);
}

import { useState } from 'react';

import type { SDKConfig } from '../host/sdkConfig';
import { AppUrl } from '../models';
import { useFocus } from './focus';

interface OfflineIdCardsSource extends Pick<SDKConfig, 'logger' | 'navigationHandler'> {
  getHasOfflineIdCards?: () => Promise<boolean>;
}

/** Whether a screen before login can offer saved ID cards. They can be saved or removed while it is covered. */
export function useHasOfflineIdCards({ getHasOfflineIdCards, logger, navigationHandler }: OfflineIdCardsSource) {
  const [hasCards, setHasCards] = useState(false);
  useFocus(() => {
    getHasOfflineIdCards?.().then(setHasCards, (error: unknown) =>
      logger.warn('failed to look for saved ID cards', { error }),
    );
  });
  return hasCards && navigationHandler.canLinkTo(AppUrl.IDCARD_OFFLINE);
}

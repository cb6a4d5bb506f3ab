/*
 * Decides whether the flex card alert shows and which year it names. A dismissal is kept twice, in
 * component state for an immediate effect and in storage for later visits, both per member.
 */
import { useState } from 'react';

import { useApi } from '@core/hooks';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsFeatures } from '../../contract';
import { useServerDate } from '../../hooks/useServerDate';
import { getFlexCardDismissFlag, setFlexCardDismissFlag } from '../../utils/dismissFlags';

const JANUARY = 1;

export function useFlexCardReuse() {
  const { content, features, logger, state, unencryptedStorage } = useBenefitsContextOnly();
  const { userId } = state.selectedUser;
  // Until the stored flag has been read it counts as dismissed, so the alert can't flash up and
  // vanish.
  const { data: wasDismissed = true } = useApi(getFlexCardDismissFlag, [unencryptedStorage, userId]);
  // Holds the member's id rather than a boolean, so a dismissal doesn't carry over when the
  // selected member changes.
  const [dismissedFor, setDismissedFor] = useState<string>();
  const { month, year } = useServerDate();
  const isFlexCardReuseEnabled = features.isEnabled(BenefitsFeatures.FLEX_CARD_REUSE_MESSAGE);

  function onFlexAlertDismiss() {
    setDismissedFor(userId);
    setFlexCardDismissFlag(unencryptedStorage, userId, true).catch((error: unknown) =>
      logger.warn('Failed to store the flex card dismissal', { error }),
    );
  }

  // In January 2030 the alert names 2030; from February 2030 on it names 2031.
  return {
    content: content.supplementalBenefits.flexCardReuse,
    isShown: isFlexCardReuseEnabled && !wasDismissed && dismissedFor !== userId,
    onFlexAlertDismiss,
    yearToDisplay: month === JANUARY ? year : year + 1,
  };
}

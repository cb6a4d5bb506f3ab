/*
 * Holds the state of the new plan card: a step for the current visit, and a stored flag that keeps
 * a dismissed card away on later ones. The card is shown only if neither says it was dismissed.
 */
import { useState } from 'react';

import { useApi } from '@core/hooks';

import { useBenefitsContext } from '../../BenefitsContext';
import { Screen } from '../../contract';
import { getAlertDismissFlag, setAlertDismissFlag } from '../../utils/dismissFlags';

export function useNewPlanCard() {
  const { content, getIcon, getIllustration, logger, navigation, styles, unencryptedStorage } = useBenefitsContext();
  // Defaults to dismissed while the flag is undefined, so the card does not flash up before the
  // flag has been read.
  const { data: wasDismissed = true } = useApi(getAlertDismissFlag, [unencryptedStorage]);
  const [step, setStep] = useState<'confirming' | 'dismissed' | 'shown'>('shown');

  // The step changes before the flag is stored, so the card goes at once. A failed write is only
  // logged, and the card stays hidden for as long as this state lives.
  function dismiss() {
    setStep('dismissed');
    setAlertDismissFlag(unencryptedStorage, true).catch((error: unknown) =>
      logger.warn('Failed to store the new plan dismissal', { error }),
    );
  }

  return {
    content: content.benefitsLanding,
    dismiss,
    getIcon,
    getIllustration,
    imageCard: styles.imageCard,
    isConfirming: step === 'confirming',
    isShown: !wasDismissed && step !== 'dismissed',
    keep: () => setStep('shown'),
    onClosePress: () => setStep('confirming'),
    onLearnMorePress: () => navigation.navigate(Screen.BENEFITS_PROGRAMS),
    styles: styles.benefitsLanding,
  };
}

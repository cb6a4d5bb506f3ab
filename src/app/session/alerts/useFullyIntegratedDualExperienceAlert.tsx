import { useEffect } from 'react';

import { CoreFeatures } from '@core/features';
import { switchToCommercialLogin } from '@core/navigation';
import { usePageAlert } from '@ui';

import { useTavrinContext } from '../../state';
import { useAnswers } from '../useAnswers';
import { AlertBodyWithLink } from './AlertBodyWithLink';

const ALERT = 'fullyIntegratedDualExperienceAlert';

export function useFullyIntegratedDualExperienceAlert(): void {
  const { businessContext, content } = useTavrinContext();
  const { addAlert } = usePageAlert();
  const isEnabled = businessContext.enabledFeatures.has(CoreFeatures.FULLY_INTEGRATED_DUAL_EXPERIENCE_BANNER);
  const { body, link, title } = content.fullyIntegratedDualExperienceAlert;
  const [answered, answer] = useAnswers();
  const isDismissed = answered.includes(ALERT);

  // The alert is added again in each new language, until the member dismisses it.
  useEffect(() => {
    if (!isEnabled || isDismissed) return;
    addAlert({
      body: (
        <AlertBodyWithLink
          label={link}
          onPress={switchToCommercialLogin}
          testID="fullyIntegratedDualExperienceAlert-accessYourNewCoverage"
          text={body}
        />
      ),
      onDismiss: () => answer(ALERT),
      testID: ALERT,
      title,
      type: 'warning',
    });
  }, [addAlert, answer, body, isDismissed, isEnabled, link, title]);
}

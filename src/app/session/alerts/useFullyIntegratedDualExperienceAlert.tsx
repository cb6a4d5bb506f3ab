import { useEffect, useRef } from 'react';

import { CoreFeatures } from '@core/features';
import { switchToCommercialLogin } from '@core/navigation';
import { usePageAlert } from '@ui';

import { useTavrinContext } from '../../state';
import { AlertBodyWithLink } from './AlertBodyWithLink';

export function useFullyIntegratedDualExperienceAlert(): void {
  const { businessContext, content } = useTavrinContext();
  const { addAlert } = usePageAlert();
  const isEnabled = businessContext.enabledFeatures.has(CoreFeatures.FULLY_INTEGRATED_DUAL_EXPERIENCE_BANNER);
  const { body, link, title } = content.fullyIntegratedDualExperienceAlert;
  const isDismissed = useRef(false);

  // It is added again in each new language, until the member dismisses it.
  useEffect(() => {
    if (!isEnabled || isDismissed.current) return;
    addAlert({
      body: (
        <AlertBodyWithLink
          label={link}
          onPress={switchToCommercialLogin}
          testID="fullyIntegratedDualExperienceAlert-accessYourNewCoverage"
          text={body}
        />
      ),
      onDismiss: () => (isDismissed.current = true),
      testID: 'fullyIntegratedDualExperienceAlert',
      title,
      type: 'warning',
    });
  }, [addAlert, body, isEnabled, link, title]);
}

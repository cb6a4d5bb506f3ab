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
  const isAdded = useRef(false);

  useEffect(() => {
    if (!isEnabled || isAdded.current) return;
    isAdded.current = true;
    addAlert({
      body: (
        <AlertBodyWithLink
          label={link}
          onPress={switchToCommercialLogin}
          testID="fullyIntegratedDualExperienceAlert-accessYourNewCoverage"
          text={body}
        />
      ),
      testID: 'fullyIntegratedDualExperienceAlert',
      title,
      type: 'warning',
    });
  }, [addAlert, body, isEnabled, link, title]);
}

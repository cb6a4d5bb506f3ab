import { useState } from 'react';

import { handleSSONavigation } from '@core/navigation';
import type { RewardsSsoPayload } from '@platform/vendors/rewards';

import { useIncentivesContext } from '../../IncentivesContext';

export function useProfilePrompt() {
  const { navigationHandler } = useIncentivesContext();
  const [ssoPayload, setSsoPayload] = useState<RewardsSsoPayload>();

  return {
    onCancel: () => setSsoPayload(undefined),
    onContinue() {
      setSsoPayload(undefined);
      if (ssoPayload) handleSSONavigation(navigationHandler, ssoPayload);
    },
    onSsoRequest: setSsoPayload,
    showProfileModal: ssoPayload !== undefined,
  };
}

import { useCallback, useState } from 'react';

import { afterInteractions } from '@core/device';
import { useEffectAsync } from '@core/hooks';
import { AppUrl } from '@core/models';

import { DashboardFeatures } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';

export function useTermedMemberBanner() {
  const { features, navigationHandler } = useDashboardContextOnly();
  const [hasSettled, setHasSettled] = useState(false);
  const [isClosed, setIsClosed] = useState(false);
  useEffectAsync(
    useCallback(async (signal) => {
      await afterInteractions();
      if (!signal.aborted) setHasSettled(true);
    }, []),
  );

  const onPressClose = () => setIsClosed(true);
  function onClaimsPress() {
    onPressClose();
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

  return {
    isVisible: hasSettled && !isClosed && features.isEnabled(DashboardFeatures.MANAGED_LONG_TERM_CARE_BANNER),
    onClaimsPress,
    onPressClose,
  };
}

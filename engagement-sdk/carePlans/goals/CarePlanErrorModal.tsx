/*
 * Shows a popup in place of a plan that failed to load, with one button that loads again and one
 * that goes back to the dashboard.
 */
import { Popup } from '@components';
import { useState } from 'react';

import { EngagementRoutes } from '../../contract';
import { useContent } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { CarePlanAnalytics } from '../tags';

/** Stands in place of a plan that could not be loaded. */
export function CarePlanErrorModal() {
  const [viewModel] = useViewModel('carePlanDashboard');
  const { errorButtonText, errorMessage, errorTitle, tryAgain } = useContent().carePlan.carePlanDashboardContent;
  // Only leaving clears this flag. Trying again keeps it true, so the popup goes when the parent
  // stops rendering it, as CarePlanGoals does once apiError is unset.
  const [isVisible, setIsVisible] = useState(true);

  // Shared with the backdrop, so both ways out are tracked alike.
  const onLeave = () => {
    viewModel.navigate(EngagementRoutes.DASHBOARD);
    setIsVisible(false);
    viewModel.track(EngagementRoutes.DASHBOARD, CarePlanAnalytics.MANAGE_MY_HEALTH);
  };
  return (
    <Popup
      body={errorMessage}
      buttons={[
        { onPress: () => void viewModel.load(), text: tryAgain, type: 'secondary' },
        { onPress: onLeave, text: errorButtonText, type: 'primary' },
      ]}
      isVisible={isVisible}
      onBackdropPress={onLeave}
      title={errorTitle}
    />
  );
}

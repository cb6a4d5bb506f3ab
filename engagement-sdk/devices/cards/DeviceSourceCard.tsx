/*
 * Draws one of three device cards, an error alert or a loading indicator, as the state of the view
 * model says. Focus starts a refresh for the current page, the view model publishes a new state,
 * and the switch below turns it into a view.
 */
import { ComponentLoadingIndicator } from '@components';
import { useCallback } from 'react';

import { EngagementFeatures } from '../../contract';
import { useFeatures, useNavFocusEffect } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { DeviceErrorAlert } from '../components/DeviceErrorAlert';
import { AddDeviceCard } from './AddDeviceCard';
import { AllDevicesCard } from './AllDevicesCard';
import { HealthTrackingCard } from './HealthTrackingCard';

/** The member's activity on another page: what is measured, by which devices, or an invitation to link one. */
export function DeviceSourceCard({ inActionPlan = false }: { inActionPlan?: boolean }) {
  const [viewModel, state] = useViewModel('deviceSourceCard');
  const nutritionOn = useFeatures(EngagementFeatures.NUTRITION_TRACKER);
  const location = inActionPlan ? 'actionPlan' : 'dashboard';

  // Without useCallback each render would hand over a new effect.
  useNavFocusEffect(
    useCallback(() => void viewModel.refresh(location, nutritionOn), [location, nutritionOn, viewModel]),
  );

  switch (state.kind) {
    case 'addDevice':
      return <AddDeviceCard hasConnectedDevices={state.hasConnectedDevices} />;
    case 'allDevices':
      return <AllDevicesCard connectionsData={state.connectionsData} />;
    case 'healthTracking':
      // The card's own refresh passes true down to getDevices, while focus and the retry after an
      // error pass false.
      return (
        <HealthTrackingCard onRefresh={() => void viewModel.reloadData(nutritionOn)} summaryData={state.summaryData} />
      );
    case 'networkError':
      return (
        <DeviceErrorAlert error={state.errorResponse} onPress={() => void viewModel.refresh(location, nutritionOn)} />
      );
    // Covers 'loading', the state before the first result.
    default:
      return <ComponentLoadingIndicator isVisible />;
  }
}

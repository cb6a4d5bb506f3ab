/*
 * Lays out the page of one metric category once the landing view model has loaded. The chosen
 * metric is local state and drives the graph, the preferences and the message about missing steps.
 * The activity in the view model's state decides on the report button and the step conversion
 * link, and the connections decide on the device card and the link for missing data.
 */
import { BodyCopy, BodyLink, Button, ButtonType, ComponentLoadingIndicator, H4, IconNames } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { InlineAlert, Tabs } from '@ui';

import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { useContent, useFeatures, useNavigate, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { AllDevicesCard } from '../cards/AllDevicesCard';
import { onAddDeviceClicked } from '../cards/cardActions';
import { MetricCategory, metricTypesInCategory } from '../cards/metricCategories';
import { DeviceErrorAlert } from '../components/DeviceErrorAlert';
import { MetricType, metricTypeToName } from '../data/metrics';
import { ProgressGraphView } from '../graph/ProgressGraphView';
import { HistoricDataDrawer } from './HistoricDataDrawer';
import { StepConversionDrawer } from './StepConversionDrawer';
import { TrackingPreferences } from './TrackingPreferences';

/**
 * Kept outside the component, so each render passes the same object.
 */
const stretch = { stretchGuard: { flex: 0 } };

/** A metric with its history, the devices that feed it and the way to report it by hand. */
export function CategoryPage({ category }: { category: MetricCategory }) {
  const [viewModel, state] = useViewModel('devicesLanding');
  const { deviceIntegration: labels } = useContent();
  const styles = useStyles().devices.landing;
  const navigate = useNavigate();
  const warnsOfSteps = useFeatures(EngagementFeatures.SHOW_STEPS_DATA_WARNING);
  // The nutrition flag goes into the choice of metrics, so the tabs can differ between members;
  // they are drawn only for more than one metric.
  const metrics = metricTypesInCategory(category, useFeatures(EngagementFeatures.NUTRITION_TRACKER));
  // useState takes the first metric on the first render only, so choosing it again for another
  // category needs a new mount. Steps stands in when the list is empty.
  const [metric = MetricType.Steps, setMetric] = useState(metrics[0]);
  // This drawer's visibility lives here, while that of the historic data drawer lives in the view
  // model's state.
  const [showsConversion, setShowsConversion] = useState(false);

  // Both early returns come after the hooks and narrow the state, so the fields taken apart below
  // exist.
  if (state.status === 'loading') return <ComponentLoadingIndicator isVisible />;
  if (state.status === 'error') {
    return (
      <View style={styles.section}>
        <DeviceErrorAlert error={state.error} onPress={() => void viewModel.load(true, category)} />
      </View>
    );
  }

  // An activity whose code is not this category gives no report button. The link must not be empty
  // either, as it is the button's text, and the activity has to be a smart rewards one or
  // self-reported.
  const { connectionsData, historicDrawerShown, trackingPreferenceActivity: activity } = state;
  // One and the same connection has to be both connected and special. Even then the link to the
  // historic data drawer is hidden for an emulated user.
  const hasSpecialDevice = connectionsData.connections.some(({ isConnected, isSpecial }) => isConnected && isSpecial);
  // The last tab's stays until this one's has been read.
  const canReport =
    activity.activityCode === category &&
    activity.activityLink !== '' &&
    (activity.isSmartRewardsActivity || activity.selfReported);
  const params = { activityId: activity.activityId, navigateToActivityTracker: true };
  // Both drawers at the end are rendered whenever the page is, and open and close by their flags
  // alone.
  return (
    <View style={styles.section}>
      <View style={styles.graph}>
        {metrics.length > 1 && (
          <Tabs
            onTabChange={({ type }) => setMetric(type)}
            tabs={metrics.map((type) => ({ label: metricTypeToName(labels, type), type }))}
          />
        )}
        <ProgressGraphView isReportedLog={activity.isReportedLog} metricType={metric} />
      </View>
      {canReport && (
        <Button
          buttonText={activity.activityLink}
          onPress={() => navigate(EngagementRoutes.SELF_REPORTED, { params })}
          styleOverrides={stretch}
          testID="engagement.activityTracking.report"
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
      )}
      {category === MetricCategory.Steps && activity.stepConversionData && (
        <BodyLink iconName={IconNames.CHEVRON_RIGHT_ROUND} onPress={() => setShowsConversion(true)}>
          {labels.stepsConversion}
        </BodyLink>
      )}
      <TrackingPreferences metric={metric} viewModel={viewModel} />
      {warnsOfSteps && viewModel.shouldShowMissingStepsMessage(metric) && (
        <InlineAlert type="info">
          <H4>{labels.missingStepsTitle}</H4>
          <BodyCopy>{labels.missingSteps}</BodyCopy>
        </InlineAlert>
      )}
      {connectionsData.hasConnectedDevices() && <AllDevicesCard connectionsData={connectionsData} />}
      <BodyLink iconName={IconNames.CHEVRON_RIGHT_ROUND} onPress={() => onAddDeviceClicked('HealthTrackerCard')}>
        {labels.manageDevices}
      </BodyLink>
      {hasSpecialDevice && !viewModel.isEmulatedUser && (
        <BodyLink iconName={IconNames.CHEVRON_RIGHT_ROUND} onPress={() => viewModel.setHistoricDataDrawer(true)}>
          {labels.missingData}
        </BodyLink>
      )}
      <HistoricDataDrawer
        drawerShown={historicDrawerShown}
        onClosePressed={() => viewModel.setHistoricDataDrawer(false)}
      />
      <StepConversionDrawer
        conversionData={activity.stepConversionData}
        onClosePressed={() => setShowsConversion(false)}
        showStepsConversion={showsConversion}
      />
    </View>
  );
}

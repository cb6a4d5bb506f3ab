import { BodyCopy, BodyLink, ComponentLoadingIndicator, H2, H3, InlineAlert } from '@components';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@ui';

import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { useContent, useFeatures, useNavFocusEffect, useNavigate, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { DeviceSourceCard } from '../../devices/cards/DeviceSourceCard';
import type { MetricType } from '../../devices/data/metrics';
import { ProgressGraphView } from '../../devices/graph/ProgressGraphView';
import { TAVRIN_ANALYTICS } from '../../tags';
import { getContentImage } from '../../utils/contentImage';
import { PlanError } from '../components/PlanError';
import { ActionPlanHeaderImage } from './ActionPlanHeaderImage';
import { NutritionTracker, NutritionTrackerAnalyticsTags } from './NutritionTracker';
import { Steps } from './Steps';

const ActionPlanHeaderContents = ({ metricType }: { metricType: MetricType }) => (
  <View style={useStyles().actionPlans.headerImage.contents}>
    <ProgressGraphView darkMode metricType={metricType} showHeader />
  </View>
);

function PageSummary() {
  const { progress } = useContent().actionPlans;
  const styles = useStyles().actionPlans.progress;
  return (
    <View style={styles.descriptionContainer}>
      <H2>{progress.title}</H2>
      <BodyCopy>{progress.description1}</BodyCopy>
      <BodyCopy>{progress.description2}</BodyCopy>
    </View>
  );
}

function YourDevices() {
  const { progress } = useContent().actionPlans;
  const navigate = useNavigate();
  const styles = useStyles().actionPlans.progress;
  return (
    <View style={styles.yourDevicesContainer}>
      <H3>{progress.devicesTitle}</H3>
      <DeviceSourceCard inActionPlan />
      <BodyLink onPress={() => navigate(EngagementRoutes.MANAGE_DEVICE_ADD)} style={styles.manageDevices}>
        {progress.manageDevices}
      </BodyLink>
    </View>
  );
}

function PlanContent() {
  const [viewModel, { activeActionPlan: plan }] = useViewModel('actionPlanProgress');
  const { track } = viewModel;
  const hasDevices = useFeatures(EngagementFeatures.DEVICE_SOURCE);
  const hasTracker = useFeatures(EngagementFeatures.NUTRITION_TRACKER_V2);
  const styles = useStyles().actionPlans.progress;
  const metricType = viewModel.progressState?.metricType;
  const type = viewModel.activeActionPlanType;

  useEffect(() => {
    const { SCREEN, STATE } = TAVRIN_ANALYTICS;
    track(SCREEN.ACTION_PLAN_PROGRESS, STATE.ACTION_PLAN_PROGRESS, undefined, 'trackState');
  }, [track]);

  return (
    <ScrollView styles={{ contentContainer: styles.scrollView }}>
      <ActionPlanHeaderImage
        headerText={plan?.planName}
        image={hasDevices && plan ? getContentImage(plan.images.progress) : undefined}
      >
        {metricType && <ActionPlanHeaderContents metricType={metricType} />}
      </ActionPlanHeaderImage>
      <View style={styles.rootContainer}>
        <PageSummary />
        <Steps steps={viewModel.steps} />
        {hasTracker && type && NutritionTrackerAnalyticsTags[type] && <NutritionTracker />}
        {hasDevices && <YourDevices />}
      </View>
    </ScrollView>
  );
}

/** The home of the member's plan. */
export function ActionPlanProgress() {
  const [viewModel, { activeActionPlan, error }] = useViewModel('actionPlanProgress');
  const { progress } = useContent().actionPlans;
  const styles = useStyles().actionPlans;
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);

  if (viewModel.progressState && activeActionPlan && !error) return <PlanContent />;
  return (
    <View style={{ flex: 1 }}>
      <ActionPlanHeaderImage />
      {viewModel.progressState ? (
        <View style={styles.page}>
          {error ? (
            <PlanError error={error} onPress={load} />
          ) : (
            <InlineAlert type="error">
              <BodyCopy>{progress.somethingWrong}</BodyCopy>
            </InlineAlert>
          )}
        </View>
      ) : (
        <ComponentLoadingIndicator isVisible loadingText={progress.loading} />
      )}
    </View>
  );
}

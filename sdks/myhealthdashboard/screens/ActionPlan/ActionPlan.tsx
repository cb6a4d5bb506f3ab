/*
 * Shows the member's active plan from top to bottom: a header over the plan's picture, an
 * introduction, a card for each step, and the connected integrations. State and handlers come from
 * `useActionPlan`, and this component only chooses what to draw. Pressing a card passes its whole
 * step to the hook, which records the press and opens the step. The button to rate the plan
 * appears once the completed steps reach the total: with 4 of 5 it is hidden, with 5 of 5 it
 * shows.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Button, ComponentsContext, ScrollView, ScrollViewContentNoPadding, Text } from '@ui';

import { NoActionPlan } from '../../components/plans/NoActionPlan';
import { PictureBackground } from '../../components/plans/PictureBackground';
import { StepSummaryCard } from '../../components/plans/StepSummaryCard';
import { ActivityTrackingMetrics } from '../../components/tracking/ActivityTrackingMetrics';
import { ConnectedIntegrations } from '../../components/tracking/ConnectedIntegrations';
import { useActionPlan } from './useActionPlan';

/** The plan in progress: how it goes, and its steps. */
export function ActionPlan() {
  // Kept whole as well as unpacked below, because the flags and press handlers are read from it
  // where they are used.
  const plan = useActionPlan();
  // `metricCategory` decides the header. Without one, the plan's name is the heading; with one,
  // the flags pick either the prompt to link a device or the progress, not both.
  const { actionPlan, content, getIcon, language, metricCategory, styles, testId, theme } = plan;
  // The code below reads the name and steps without further checks, so this return has to stay
  // ahead of it. It also has to stay after the hook call, since hooks must run in the same order
  // on each render.
  if (!actionPlan) return <NoActionPlan />;

  // In a style array the later entry wins, so the Spanish style overrides the base title. For
  // other languages the entry is `false`, which React Native ignores.
  const titleStyle = [styles.title, language === 'ES' && styles.spanishTitle];
  return (
    <ScrollView style={styles.container}>
      <ScrollViewContentNoPadding top>
        <PictureBackground isDim picture={plan.headerImage} style={styles.headerContainer}>
          <ComponentsContext value={plan.childContext}>
            {plan.showAddDevice && (
              <>
                <Text h1 role="heading" style={titleStyle} testID={testId`title`}>
                  {content.syncYourStats}
                </Text>
                <View style={styles.deviceContainer}>
                  {getIcon(Icon.FITNESS_TRACKER, { style: styles.fitnessTrackerIcon })}
                  <Text
                    style={styles.linkDeviceBody}
                  >{`${content.linkDeviceBodyInActionPlan} ${plan.deviceNeeded}`}</Text>
                </View>
                <Button
                  onPress={plan.onLinkDevicePress}
                  testID={testId`linkDevice`}
                  title={content.linkDeviceButton}
                  transparent
                />
              </>
            )}
            {plan.showMetricProgress && metricCategory && (
              <>
                <Text h1 role="heading" style={titleStyle}>
                  {formatLabel(content.metricProgress, { metric: content.metricNames[metricCategory] })}
                </Text>
                <theme.errorBoundary.inline expectedHeight={250}>
                  <ActivityTrackingMetrics metricCategory={metricCategory} reverse seriesColors={styles.seriesColors} />
                </theme.errorBoundary.inline>
              </>
            )}
            {!metricCategory && (
              <Text h1 role="heading" style={titleStyle}>
                {actionPlan.name}
              </Text>
            )}
          </ComponentsContext>
        </PictureBackground>
      </ScrollViewContentNoPadding>
      <View style={styles.infoSection}>
        <Text h5 role="heading" style={styles.completePlan} testID={testId`completePlan`}>
          {content.completePlan}
        </Text>
        <Text>{content.description}</Text>
      </View>
      <View style={styles.stepsSection}>
        {actionPlan.steps.map((step) => (
          <StepSummaryCard key={step.id} onPress={() => plan.onStepPress(step)} step={step} />
        ))}
        {actionPlan.stepsCompleted >= actionPlan.totalSteps && (
          <Button onPress={plan.onRatePlanPress} testID={testId`ratePlan`} title={content.ratePlan} />
        )}
      </View>
      <theme.errorBoundary.inline expectedHeight={200}>
        <ConnectedIntegrations />
      </theme.errorBoundary.inline>
    </ScrollView>
  );
}

/*
 * Shows a plan's picture, name and number of steps, with one button to start or continue it and
 * another to preview the steps in a drawer. What happens on start is left to the caller through
 * onPress. The figures come from the summary passed in, while the step titles come from the
 * content, matched by plan id.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Engagement, Icon } from '@core/models';
import { Button, Drawer, List, ProgressBar, Text, Touchable } from '@ui';

import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import type { ActionPlanSummary } from '../../services/plans/types';
import { PictureBackground } from './PictureBackground';

/** One plan with its picture and progress. Its steps can be seen before it is opened. */
export function ActionPlanCard({ actionPlan, onPress }: { actionPlan: ActionPlanSummary; onPress: () => void }) {
  const { content, getIcon, styles, testId, theme } = useMyHealthDashboardContext('actionPlanCard');
  // Keyed by plan id. A plan without an entry still gets its card, but its drawer lists no steps.
  const { actionPlans } = useMyHealthDashboardContextOnly().content;
  // Kept in each card, so opening one preview leaves the others closed.
  const [showsSteps, setShowsSteps] = useState(false);
  // A summary may lack stepsCompleted. Zero keeps the progress a number and the text complete.
  const { id, images, name, planListSubtitle, status, stepsCompleted = 0, totalSteps } = actionPlan;
  // Decides both the label and whether progress is shown. With 3 of 4 steps done the bar stands at
  // 0.75. It is capped at 1, so 5 of 4 would fill it while the text still gave both numbers.
  const isActive = status === Engagement.ActionPlanStatus.Active;
  // Also begins the accessibility label, followed by the plan's name, because the same word
  // appears on several cards and would not tell them apart.
  const startLabel = isActive ? content.continue : content.start;

  return (
    <View style={[styles.container, { backgroundColor: theme.colorScheme.secondary }]}>
      <PictureBackground picture={images.card} style={styles.image}>
        <View style={styles.stepsHeaderContainer}>
          <Text caption style={styles.stepsHeader}>
            {formatLabel(content.steps, { total: totalSteps })}
          </Text>
        </View>
      </PictureBackground>
      <View style={styles.content}>
        <Text h3 role="heading" style={styles.title}>
          {name}
        </Text>
        <Text bodySmall style={styles.subtitle}>
          {planListSubtitle}
        </Text>
        {isActive && (
          <View style={styles.progressBarContainer}>
            <ProgressBar
              color={styles.progressBarColor}
              progress={Math.min(1, stepsCompleted / totalSteps)}
              size="small"
              styles={styles.progressBar}
            />
            <Text caption style={styles.progressText}>
              {formatLabel(content.progress, { done: stepsCompleted, total: totalSteps })}
            </Text>
          </View>
        )}
        <Button
          accessibilityLabel={`${startLabel}: ${name}`}
          onPress={onPress}
          styles={{ container: styles.startButton }}
          testID={testId`start.${id}`}
          title={startLabel}
          transparent
        />
        <Touchable
          aria-label={`${content.preview}: ${name}`}
          onPress={() => setShowsSteps(true)}
          style={styles.previewButton}
          testID={testId`preview.${id}`}
        >
          {getIcon(Icon.EYE, { style: styles.previewIcon })}
          <Text style={styles.subtitle}>{content.preview}</Text>
        </Touchable>
      </View>
      <Drawer onRequestClose={() => setShowsSteps(false)} title={name} visible={showsSteps}>
        <List styleType="decimal">{actionPlans[id]?.steps.map(({ title }) => title)}</List>
      </Drawer>
    </View>
  );
}

/*
 * Draws one step of a plan as a card whose icon, icon color and spoken value all follow from the
 * step's status. The press itself is left to the caller through onPress, which a locked step does
 * not call.
 */
import { View } from 'react-native';

import { Engagement, Icon } from '@core/models';
import { Card, Text, Touchable } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { StepDetails } from '../../services/plans/types';

const { Active, Completed, Inactive } = Engagement.ActionPlanStepStatus;

/**
 * Each status needs an entry here, as well as one in content.status and in styles.iconStatus,
 * because the card looks all three up with the same key.
 */
const ICONS = { [Active]: Icon.REFRESH, [Completed]: Icon.CIRCLE_CHECKED_INVERSE, [Inactive]: Icon.LOCK };

/** A step that is not open yet can be seen but not pressed. */
export function StepSummaryCard({ onPress, step }: { onPress: () => void; step: StepDetails }) {
  const { content, getIcon, styles, testId } = useMyHealthDashboardContext('stepSummaryCard');
  // A step without a status counts as Inactive, so it shows the lock and cannot be pressed.
  const status = step.status ?? Inactive;
  const isLocked = status === Inactive;

  return (
    <Touchable
      accessibilityValue={{ text: content.status[status] }}
      disabled={isLocked}
      onPress={onPress}
      style={[styles.container, isLocked && styles.disabled]}
      testID={testId`button.${step.id}`}
    >
      <Card size="small" styles={{ container: styles.cardContainer }}>
        <View style={styles.iconContainer}>
          {getIcon(ICONS[status], { style: [styles.icon, { color: styles.iconStatus[status] }] })}
        </View>
        <View style={styles.textContainer}>
          <Text h5 style={styles.title}>
            {`${content.step} ${step.order}:`}
          </Text>
          <Text style={styles.description}>{step.title}</Text>
        </View>
      </Card>
    </Touchable>
  );
}

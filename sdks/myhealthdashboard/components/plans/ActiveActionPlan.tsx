/*
 * Shows today's date, the name of the plan and a card that leads on. While steps remain, the card
 * names the next one and opens the plan; once they are done, it says so and opens the rating of
 * the plan. No plan id is passed to either screen.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon, localeOf } from '@core/models';
import { Card, Text, Touchable } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ActionPlanDetails } from '../../services/plans/types';

/** The plan in progress, and its next step. */
export function ActiveActionPlan({ actionPlan }: { actionPlan: ActionPlanDetails & { currentStepId?: string } }) {
  const { content, getIcon, language, navigation, styles, testId } = useMyHealthDashboardContext('activeActionPlan');
  // Reaching or passing the total counts as finished: 5 of 5 does, 4 of 5 does not. The texts and
  // the target of the press both depend on this.
  const isFinished = actionPlan.stepsCompleted >= actionPlan.totalSteps;
  // Undefined without a current step, or when its id is not among the steps. The card then keeps
  // its label but has no step title.
  const step = actionPlan.steps.find(({ id }) => id === actionPlan.currentStepId);
  // Day and month in the member's language, without the year. Taken at render, so a new day shows
  // with the next render.
  const date = DateTime.now().setLocale(localeOf(language)).toLocaleString({ day: 'numeric', month: 'long' });

  return (
    <View style={styles.container}>
      <View style={styles.todayRow}>
        {getIcon(Icon.CALENDAR, { style: styles.calendarIcon })}
        <View style={styles.todayConentContainer}>
          <Text bodySmall>{formatLabel(content.today, { date })}</Text>
          <Text h5 style={styles.headerRow}>
            {actionPlan.name}
          </Text>
        </View>
      </View>
      <Touchable
        onPress={() => navigation.navigate(isFinished ? Screen.ACTION_PLAN_RATE_PLAN : Screen.ACTION_PLAN)}
        role="link"
        testID={testId`nextStep`}
      >
        <Card inverted size="small">
          <View style={styles.nextTaskRow}>
            <View style={styles.nextTaskCardContentContainer}>
              <Text bodySmall>{isFinished ? actionPlan.name : content.nextStep}</Text>
              <Text style={styles.nextTaskTitle}>{isFinished ? content.finished : step?.title}</Text>
            </View>
            {getIcon(Icon.ANGLE_RIGHT, { style: styles.nextTaskIcon })}
          </View>
        </Card>
      </Touchable>
    </View>
  );
}

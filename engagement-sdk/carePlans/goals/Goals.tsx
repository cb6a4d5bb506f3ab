/*
 * Draws the steps of a care plan as a list of links, each leading to the details of its step.
 * Goals passes the plan's type down to every Step, which hands it on as a navigation param
 * together with the step's own record.
 */
import { H5, Icon, IconNames } from '@components';
import { View } from 'react-native';

import { Touchable } from '@ui';

import type { InterventionRecord } from '../../clients/CarePlanApi';
import { EngagementRoutes } from '../../contract';
import { useContent, useNavigate, useStyles } from '../../core/hooks';
import { isDone, topicIdOf } from '../goalStatus';

interface StepProps {
  /**
   * May be absent, in which case planOf finds the first plan unless a type matches.
   */
  carePlanType?: string;
  intervention: InterventionRecord;
}

function Step({ carePlanType, intervention }: StepProps) {
  const navigate = useNavigate();
  const { completedButtonText } = useContent().carePlan.carePlanGoalDetailsContent;
  const styles = useStyles().carePlan.carePlanGoals;
  const { memberText } = intervention;
  const isCompleted = isDone(intervention);
  // The record travels whole, as it was at this render; a later change in the view model's data
  // does not reach params already sent.
  const params = { carePlanType, data: intervention, topicId: topicIdOf(intervention) };
  // The label says in words what the check mark shows, such as "Walk daily, Completed" for a
  // finished step.
  return (
    <Touchable
      accessibilityLabel={isCompleted ? `${memberText}, ${completedButtonText}` : memberText}
      onPress={() => navigate(EngagementRoutes.CAREPLAN_GOAL_DETAILS, { params })}
      role="link"
      style={styles.stepContainer}
    >
      {isCompleted && <Icon name={IconNames.CIRCLE_CHECKED_INVERSE} style={styles.stepIconCompleted} />}
      <H5 style={styles.interventionTitle} testID={memberText}>
        {memberText}
      </H5>
      <Icon name={IconNames.ANGLE_RIGHT} style={styles.interventionArrow} />
    </Touchable>
  );
}

interface GoalsProps {
  carePlanType?: string;
  interventions: InterventionRecord[];
}

/**
 * Steps are keyed by interventionId, so it must be unique across all the goals that the list was
 * gathered from.
 */
export const Goals = ({ carePlanType, interventions }: GoalsProps) => (
  <View style={useStyles().carePlan.carePlanGoals.steps}>
    {interventions.map((intervention) => (
      <Step carePlanType={carePlanType} intervention={intervention} key={intervention.interventionId} />
    ))}
  </View>
);

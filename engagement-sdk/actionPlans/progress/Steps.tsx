import { BodyCopy, H5, Icon, IconNames } from '@components';
import { View } from 'react-native';

import { Touchable } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavigate, useStyles } from '../../core/hooks';
import { StepStatus } from '../data/steps';
import type { PlanStep } from '../viewModels/ActionPlanProgressViewModel';

const looks = {
  [StepStatus.Completed]: {
    icon: IconNames.CIRCLE_CHECKED_INVERSE,
    style: 'stepIconCompleted',
    text: 'completedStatus',
  },
  [StepStatus.InProgress]: { icon: IconNames.REFRESH, style: 'stepIconInProgress', text: 'inProgressStatus' },
  [StepStatus.NotPerformed]: { icon: IconNames.LOCK, style: 'stepIconLocked', text: 'notPerformedStatus' },
} as const;

function Step({ step: { description, id, status, title } }: { step: PlanStep }) {
  const { accData } = useContent().actionPlans;
  const navigate = useNavigate();
  const styles = useStyles().actionPlans.progress;
  const look = looks[status];
  const isLocked = status === StepStatus.NotPerformed;
  return (
    <Touchable
      disabled={isLocked}
      onPress={() => navigate(EngagementRoutes.ACTION_PLAN_STEP, { params: { stepId: id } })}
      style={[styles.stepContainer, isLocked && styles.stepLocked]}
      testID={`engagement.actionPlans.step.${id}`}
    >
      <Icon accessibilityLabel={`${accData[look.text]}, `} name={look.icon} style={styles[look.style]} />
      <View style={styles.stepContentContainer}>
        <H5>{title}</H5>
        <BodyCopy styleOverrides={{ bodyCopy: styles.stepDescription }}>{description}</BodyCopy>
      </View>
    </Touchable>
  );
}

export const Steps = ({ steps }: { steps: PlanStep[] }) => (
  <View style={useStyles().actionPlans.progress.steps}>
    {steps.map((step) => (
      <Step key={step.id} step={step} />
    ))}
  </View>
);

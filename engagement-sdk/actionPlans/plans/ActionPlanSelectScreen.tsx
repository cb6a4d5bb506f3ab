import { BodyCopy, H1, IllustrationCard, IllustrationCardType } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { getContentImage } from '../../utils/contentImage';
import { PlanPage } from '../components/PlanPage';
import { type ActionPlan } from '../data/ActionPlan';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';
import { activeDisplayHelper } from './planSteps';

interface PlanListProps {
  description: string;
  /** Of those that the member has. */
  plans: ActionPlan[];
  title: string;
}

function PlanList({ description, plans, title }: PlanListProps) {
  const [viewModel] = useViewModel('actionPlansSelect');
  const { select } = useContent().actionPlans;
  const styles = useStyles().actionPlans.select;
  return (
    <View style={styles.container}>
      <H1 accessibilityLabel={title} testID={title}>
        {title}
      </H1>
      <BodyCopy>{description}</BodyCopy>
      <View style={styles.cardsContainer}>
        {plans.map((plan) => {
          const { completed, stepText } = activeDisplayHelper(plan, select, true);
          return (
            <IllustrationCard
              backgroundImage={getContentImage(plan.images.current)}
              completed={completed}
              content={plan.planListSubtitle}
              iconAccessibilityText={`${completed ? select.completed : select.add} ${plan.planName}`}
              key={plan.actionPlanId}
              onPressButton={() => viewModel.handlePlanSelected(plan)}
              title={plan.planName}
              topText={stepText}
              type={IllustrationCardType.LARGE_HORIZONTAL2}
            />
          );
        })}
      </View>
    </View>
  );
}

function usePlans() {
  const [viewModel, state] = useViewModel('actionPlansSelect');
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);
  return { page: { error: state.error, loading: state.loading, onRetry: load }, state, viewModel };
}

/** Every plan there is. */
export function ActionPlanSelectScreen() {
  const { page, state } = usePlans();
  const { select } = useContent().actionPlans;
  return (
    <PlanPage {...page}>
      <PlanList description={select.description} plans={state.actionPlans} title={select.title} />
    </PlanPage>
  );
}

/** The plans that could take the place of the one that the member is on. */
export function ActionPlanChangeScreen() {
  const { page, state, viewModel } = usePlans();
  const { lockedPlansSubtitle, lockedPlansTitle } = actionPlanStringIDs.listScreen;
  return (
    <PlanPage {...page}>
      <PlanList
        description={viewModel.getString(lockedPlansSubtitle)}
        plans={state.actionPlans.filter((plan) => plan !== state.activeActionPlan)}
        title={viewModel.getString(lockedPlansTitle)}
      />
    </PlanPage>
  );
}

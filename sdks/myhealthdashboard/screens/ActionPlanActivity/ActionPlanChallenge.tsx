/*
 * Reads the challenge named in the route's params and puts its days inside the shared activity
 * frame. The frame gets the picture and titles along with the ids that it needs to start and
 * finish the activity.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAsyncResource } from '@core/sdk';

import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { ActionPlanActivityCommon } from './ActionPlanActivityCommon';
import { ActionPlanChallengeContent } from './ActionPlanChallengeContent';

export function ActionPlanChallenge() {
  const { challengeId, stepId } =
    useRoute<RouteProp<MyHealthDashboardParamList, Screen.ACTION_PLAN_CHALLENGE>>().params;
  const { actionPlansService } = useMyHealthDashboardContextOnly();
  const [readChallenge] = useAsyncResource(actionPlansService.getChallenge, { challengeId });
  // The result is used straight away, with no branch here for loading or failure.
  const challenge = readChallenge();

  return (
    <ActionPlanActivityCommon
      image={challenge.image}
      referenceId={challengeId}
      stepId={stepId}
      subtitle={challenge.subtitle}
      title={challenge.title}
    >
      <ActionPlanChallengeContent challenge={challenge} />
    </ActionPlanActivityCommon>
  );
}

/*
 * Serves the care plan that follows a hospital stay and remembers which of its steps are closed.
 * The plan itself isn't stored: each handler builds it afresh from the person's set of closed step
 * ids. An update therefore changes just that set, and the next read or eligibility check shows the
 * result.
 */
import { z } from 'zod';

import { carePlan } from '@app/features/engagement/mocks/carePlans';
import { Engagement } from '@core/models';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { rememberFor } from '../../state';
import { offered } from './questionnaires';

const closedStepsOf = rememberFor(() => new Set<string>());

/** Who is asked about a hospital stay has a plan for the time after it. */
const hasPlan = (call: Call) =>
  call.person.mbrUid === call.account.mbrUid && offered(call).includes(Engagement.QuestionnaireID.POST_DISCHARGE);

/**
 * Someone without a plan gets an empty list, so reads answer with no plans and an update ends in
 * its 404.
 */
const plansOf = (call: Call) => (hasPlan(call) ? [carePlan(call.translate, closedStepsOf(call.person))] : []);

const update = z.object({
  interventionId: z.string(),
  interventionStatus: z.enum(['CLOSED', 'OPEN']),
  programCode: z.string(),
});

export const carePlans: SandboxFeature = {
  operations: {
    careplanControllerCarePlanUpdate(call) {
      if (!call.headers.get('meta-consumer')) throw new HttpError(400, 'Who asks is missing.');
      const { interventionId, interventionStatus, programCode } = call.parse(update);
      const plan = plansOf(call).find((candidate) => candidate.programCode === programCode);
      // A wrong program code leaves the plan undefined and the steps empty, so it ends in the same
      // 404 as an unknown step id.
      const steps = plan?.goals.flatMap(({ intervention }) => intervention) ?? [];
      if (!steps.some((step) => step.interventionId === interventionId)) throw new HttpError(404, 'No such step.');
      if (interventionStatus === 'CLOSED') closedStepsOf(call.person).add(interventionId);
      else closedStepsOf(call.person).delete(interventionId);
      return { isSuccess: true };
    },
    // Without a programCode parameter each plan is compared with its own code, so none is filtered
    // out.
    careplanControllerEligibleCareplan: (call) => ({
      carePlans: plansOf(call).filter(({ programCode }) => (call.params.programCode ?? programCode) === programCode),
    }),
    // My Health invites to the plan until its last step is done.
    homeTestKitControllerGetOrderDetails: (call) => ({
      isEligible: plansOf(call).some(({ goals }) => goals.some(({ status }) => status === 'OPEN')),
    }),
  },
};

/*
 * Decides which notices a member meets after login, and serves the follow-up to a call along with
 * its status. The flags follow from the account's traits, state and visit type, and from what the
 * person has already told. The follow-up itself is a fixed mock; only a changed status is kept,
 * per person, and laid over the mock whenever it is read.
 */
import { z } from 'zod';

import type { Intervention } from '@app/interventions/services/endpoints';
import { followUpIntervention } from '@app/mocks/interventionMocks';
import { CoreFeatures } from '@core/features';
import { CallInterventions, TolvaStateCode, VisitType } from '@core/models';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import { rememberFor } from '../state';
import { visitTypeOf } from './auth/records';
import { hasToldAll } from './portal/aboutYou';

const { InterventionStatus } = CallInterventions;

const statusesOf = rememberFor(() => new Map<string, CallInterventions.InterventionStatus>());

/**
 * With an id, the id alone decides; without one, the account must have the calledUs trait. A
 * person who has not changed the status gets the mock's own.
 */
function interventionOf(call: Call, id: string | undefined): Intervention {
  const intervention = followUpIntervention(call.say);
  // Anyone can follow a link to it; it is current only for the member who called.
  const isFound = id ? id === intervention.id : call.account.traits.includes('calledUs');
  if (!isFound) throw new HttpError(404, { code: 'intervention.404' });
  return { ...intervention, status: statusesOf(call.person).get(intervention.id) ?? intervention.status };
}

/** What the insurer puts in front of a member after login. */
export const notices: SandboxFeature = {
  // Computed from current data, so the LERD_POPUP flag is no longer given once hasToldAll is true
  // for the person.
  flags: (account, person) => [
    ...(account.traits.includes('calledUs') ? [CoreFeatures.SERENDIPITOUS_INTERVENTIONS] : []),
    ...(account.traits.includes('calledUs') && !hasToldAll(person) ? [CoreFeatures.LERD_POPUP] : []),
    ...(visitTypeOf(account) === VisitType.FIRST_LOGIN && account.state === TolvaStateCode.NY
      ? [CoreFeatures.ORGAN_DONOR_REGISTRY]
      : []),
  ],
  operations: {
    GET_INTERVENTION: (call) => interventionOf(call, call.params.id),
    UPDATE_INTERVENTION: (call) => {
      const { id, status } = call.parse(z.object({ id: z.string(), status: z.enum(InterventionStatus) }));
      // interventionOf runs before set does, so an unknown id ends in a 404 and no status is
      // stored for it.
      statusesOf(call.person).set(interventionOf(call, id).id, status);
    },
  },
};

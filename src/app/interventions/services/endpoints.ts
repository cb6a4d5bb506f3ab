import type { CallInterventions, ContentBlock } from '@core/models';
import { endpointsOf, http } from '@core/service';

/** A message that the insurer has placed for one member. */
export interface Intervention {
  id: string;
  status: CallInterventions.InterventionStatus;
  content: ContentBlock[];
  /** Names the campaign, for analytics. */
  template?: string;
  /** The member is invited to write back. */
  showMessageCenterLink?: boolean;
}

export type InterventionUpdate = Pick<Intervention, 'id' | 'status'>;

export const interventionEndpoints = {
  /** Without `id` it gives the member's current one. */
  GET_INTERVENTION: http.get<Intervention>('/secure/interventions'),
  UPDATE_INTERVENTION: http.put('/secure/interventions', { isRepeatable: true }),
};

export const { GET_INTERVENTION, UPDATE_INTERVENTION } = endpointsOf(interventionEndpoints);

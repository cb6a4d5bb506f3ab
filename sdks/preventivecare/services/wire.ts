/*
 * Describes the answers as the server sends them, before the adapters replace or reject their null
 * values.
 */
import type { PreventiveCareGuide } from '@core/models';
import type { GraphQLResponse } from '@core/service';

import type { PreventiveCareCareProvider } from './types';

export interface PreventiveCareDTO {
  /**
   * A plain string, since the server may send codes the app does not know; the adapter drops
   * those.
   */
  code: string;
  nextServiceDate?: string | null;
  nextServiceStatus?: PreventiveCareGuide.NextServiceStatus | null;
  recentServices?: { date: string; practitioner?: { firstName?: string; lastName: string } | null }[] | null;
  serviceStatusCode: PreventiveCareGuide.ServiceStatusCode;
}

export type PreventiveCaresResponse = GraphQLResponse<{ preventiveCares: PreventiveCareDTO[] | null }>;

export type CareTeamsResponse = GraphQLResponse<{ careTeams?: Omit<PreventiveCareCareProvider, 'name'>[] | null }>;

export type MarkAsDoneResponse = GraphQLResponse<{ markPreventiveCareAsDone?: string | null }>;

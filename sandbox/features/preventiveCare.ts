import { z } from 'zod';

import { PreventiveCareGuide } from '@core/models';
import { PreventiveCareGuideFeatures } from '@sdks/preventivecare/contract';
import { careTeams, demoPreventiveCares } from '@sdks/preventivecare/mocks';
import type { MarkAsDoneResponse, PreventiveCaresResponse } from '@sdks/preventivecare/services/wire';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { dayFromNow } from '../clock';
import { rememberFor } from '../state';

const { FIND_A_PHARMACY, MY_HEALTH_NEWS, PREVENTIVE_CARE_GUIDE } = PreventiveCareGuideFeatures;

const checklistOf = rememberFor(demoPreventiveCares);

function argument(call: Call, name: string): string {
  const { query } = call.parse(z.object({ query: z.string() }));
  return new RegExp(`${name}:\\s*"([^"]*)"`).exec(query)?.[1] ?? '';
}

const checklist = (call: Call) => checklistOf(call.personOnPlan(argument(call, 'mcid')));

export const preventiveCare: SandboxFeature = {
  flags: ({ traits }) => (traits.includes('inactive') ? [] : [PREVENTIVE_CARE_GUIDE, FIND_A_PHARMACY, MY_HEALTH_NEWS]),
  graphql: {
    careTeams: () => careTeams,
    preventiveCares: (call): PreventiveCaresResponse => ({ data: { preventiveCares: checklist(call) } }),
    markPreventiveCareAsDone(call): MarkAsDoneResponse {
      const service = checklist(call).find(({ code }) => code === argument(call, 'code'));
      if (!service) return { data: { markPreventiveCareAsDone: 'failed' } };
      service.serviceStatusCode = PreventiveCareGuide.ServiceStatusCode.DONE;
      service.recentServices = [{ date: dayFromNow(0) }, ...(service.recentServices ?? [])];
      service.nextServiceDate = dayFromNow(365);
      service.nextServiceStatus = PreventiveCareGuide.NextServiceStatus.UPCOMING;
      return { data: { markPreventiveCareAsDone: 'success' } };
    },
  },
};

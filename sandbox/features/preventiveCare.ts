import { z } from 'zod';

import { PreventiveCareGuide } from '@core/models';
import { PreventiveCareGuideFeatures } from '@sdks/preventivecare/contract';
import { careTeams, demoPreventiveCares } from '@sdks/preventivecare/mocks';
import type {
  MarkAsDoneResponse,
  PreventiveCareDTO,
  PreventiveCaresResponse,
} from '@sdks/preventivecare/services/wire';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { dayFromNow } from '../clock';
import type { Person } from '../members';
import { rememberFor } from '../state';

const { FIND_A_PHARMACY, MY_HEALTH_NEWS, PREVENTIVE_CARE_GUIDE } = PreventiveCareGuideFeatures;

const { DONE, MARK_AS_DONE, PENDING } = PreventiveCareGuide.ServiceStatusCode;

const checklists = rememberFor(({ isNew }: Person & { isNew: boolean }): PreventiveCareDTO[] =>
  isNew ? demoPreventiveCares().map(({ code }) => ({ code, serviceStatusCode: MARK_AS_DONE })) : demoPreventiveCares(),
);

const checklistOf = ({ account }: Pick<Call, 'account'>, person: Person) =>
  checklists({ ...person, isNew: account.traits.includes('firstVisit') });

/** Whether the person's checklist still asks for a service. */
export const isDue = (call: Pick<Call, 'account' | 'person'>, code: PreventiveCareGuide.ServiceCode) =>
  checklistOf(call, call.person).some(
    (service) => service.code === code && ![DONE, PENDING].includes(service.serviceStatusCode),
  );

function argument(call: Call, name: string): string {
  const { query } = call.parse(z.object({ query: z.string() }));
  return new RegExp(`${name}:\\s*"([^"]*)"`).exec(query)?.[1] ?? '';
}

const checklist = (call: Call) => checklistOf(call, call.personOnPlan(argument(call, 'mcid')));

export const preventiveCare: SandboxFeature = {
  flags: ({ traits }) => (traits.includes('inactive') ? [] : [PREVENTIVE_CARE_GUIDE, FIND_A_PHARMACY, MY_HEALTH_NEWS]),
  graphql: {
    careTeams: () => careTeams,
    preventiveCares: (call): PreventiveCaresResponse => ({ data: { preventiveCares: checklist(call) } }),
    markPreventiveCareAsDone(call): MarkAsDoneResponse {
      const service = checklist(call).find(({ code }) => code === argument(call, 'code'));
      if (!service) return { data: { markPreventiveCareAsDone: 'failed' } };
      service.serviceStatusCode = DONE;
      service.recentServices = [{ date: dayFromNow(0) }, ...(service.recentServices ?? [])];
      service.nextServiceDate = dayFromNow(365);
      service.nextServiceStatus = PreventiveCareGuide.NextServiceStatus.UPCOMING;
      return { data: { markPreventiveCareAsDone: 'success' } };
    },
  },
};

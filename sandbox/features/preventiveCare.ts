/*
 * Serves the preventive care checklist: wellness visit, flu shot and dental cleaning, each with
 * its status, past dates and next date. serviceOf works out an entry from the person's claims, and
 * checklists remembers the result. Marking a service as done edits the remembered entry in place,
 * so the checklist, datesOf and isDue all see the change. The GraphQL handlers find their person
 * and service by reading arguments out of the query text.
 */
import { z } from 'zod';

import { Claims, PreventiveCareGuide } from '@core/models';
import { PreventiveCareGuideFeatures } from '@sdks/preventivecare/contract';
import type {
  CareTeamsResponse,
  MarkAsDoneResponse,
  PreventiveCareDTO,
  PreventiveCaresResponse,
} from '@sdks/preventivecare/services/wire';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { dayFromNow } from '../clock';
import type { Account, Person } from '../members';
import { rememberFor } from '../state';
import { claimsFor, serviceDate } from './claims/claimRecords';
import { splitName } from './providerFinder/directory/people';
import { primaryDoctorOf } from './providerFinder/primaryCare';
import { npiOf } from './providerFinder/records';

const { FIND_A_PHARMACY, MY_HEALTH_NEWS, PREVENTIVE_CARE_GUIDE } = PreventiveCareGuideFeatures;

const { NextServiceStatus, ServiceCode } = PreventiveCareGuide;
const { DONE, MARK_AS_DONE, PENDING } = PreventiveCareGuide.ServiceStatusCode;

const YEAR = 365;

/** The benefit under which each service is claimed. */
const BENEFITS = {
  [ServiceCode.WELLNESS]: 'physical',
  [ServiceCode.FLU]: 'vaccines',
  [ServiceCode.DENTAL]: 'cleaning',
};

function serviceOf(account: Account, person: Person, code: PreventiveCareGuide.ServiceCode): PreventiveCareDTO {
  const claims = claimsFor(account, person, BENEFITS[code]);
  // The first claim is taken as the latest, so this depends on the order in which claimsFor
  // returns them.
  const [latest] = claims;
  // A service never claimed has no dates at all, only the status that lets the member mark it as
  // done.
  if (!latest) return { code, serviceStatusCode: MARK_AS_DONE };
  // A claim from 100 days ago is done, and the next service is upcoming in 265 days. One from 400
  // days ago is due, with a next date 35 days in the past. At exactly 365 days the service is due
  // today.
  const isDone = latest.daysAgo < YEAR;
  // A pending claim overrides its age: the status is PENDING and no next date is given.
  const isPending = latest.status === Claims.ClaimStatusCode.PENDING;
  return {
    code,
    ...(!isPending && {
      nextServiceDate: dayFromNow(YEAR - latest.daysAgo),
      nextServiceStatus: isDone ? NextServiceStatus.UPCOMING : NextServiceStatus.DUE,
    }),
    recentServices: claims.map((claim) => ({
      date: serviceDate(claim),
      practitioner: claim.provider[1] ? splitName(claim.provider[1]) : undefined,
    })),
    serviceStatusCode: isPending ? PENDING : isDone ? DONE : MARK_AS_DONE,
  };
}

/**
 * The entries must stay the same objects from call to call, since marking as done changes them
 * directly.
 */
const checklists = rememberFor(({ account, person }: { account: Account; mbrUid: string; person: Person }) =>
  [ServiceCode.WELLNESS, ServiceCode.FLU, ServiceCode.DENTAL].map((code) => serviceOf(account, person, code)),
);

const checklistOf = ({ account }: Pick<Call, 'account'>, person: Person) =>
  checklists({ account, mbrUid: person.mbrUid, person });

/** The days on which someone has had a service, whether it was claimed or marked as done. */
export const datesOf = (call: Pick<Call, 'account'>, person: Person, code: PreventiveCareGuide.ServiceCode) =>
  checklistOf(call, person).flatMap((service) =>
    service.code === code ? (service.recentServices ?? []).map(({ date }) => date) : [],
  );

/** Whether the person's checklist still asks for a service. */
export const isDue = (call: Pick<Call, 'account' | 'person'>, code: PreventiveCareGuide.ServiceCode) =>
  checklistOf(call, call.person).some(
    (service) => service.code === code && ![DONE, PENDING].includes(service.serviceStatusCode),
  );

/**
 * Finds a quoted value written in the query itself: for `code: "X"` and the name code it returns
 * X. A missing argument gives an empty string.
 */
function argument(call: Call, name: string): string {
  const { query } = call.parse(z.object({ query: z.string() }));
  return new RegExp(`${name}:\\s*"([^"]*)"`).exec(query)?.[1] ?? '';
}

const checklist = (call: Call) => checklistOf(call, call.personOnPlan(argument(call, 'mcid')));

function careTeams(call: Call): CareTeamsResponse {
  // Without a primary doctor the fallback object leaves provider undefined, and the list of care
  // teams is empty.
  const { provider } = primaryDoctorOf(call, call.personOnPlan(argument(call, 'mcid'))) ?? {};
  return {
    data: { careTeams: provider ? [{ ...splitName(provider.name), id: provider.id, npi: npiOf(provider) }] : [] },
  };
}

export const preventiveCare: SandboxFeature = {
  flags: ({ traits }) => (traits.includes('inactive') ? [] : [PREVENTIVE_CARE_GUIDE, FIND_A_PHARMACY, MY_HEALTH_NEWS]),
  graphql: {
    careTeams,
    preventiveCares: (call): PreventiveCaresResponse => ({ data: { preventiveCares: checklist(call) } }),
    markPreventiveCareAsDone(call): MarkAsDoneResponse {
      const service = checklist(call).find(({ code }) => code === argument(call, 'code'));
      // An unknown code is answered with 'failed' in a normal response, not with an error.
      if (!service) return { data: { markPreventiveCareAsDone: 'failed' } };
      service.serviceStatusCode = DONE;
      // Today goes in front, which keeps the newest date first, and earlier dates are kept. The
      // entry then looks like one with a claim made today: done, and upcoming in a year.
      service.recentServices = [{ date: dayFromNow(0) }, ...(service.recentServices ?? [])];
      service.nextServiceDate = dayFromNow(YEAR);
      service.nextServiceStatus = NextServiceStatus.UPCOMING;
      return { data: { markPreventiveCareAsDone: 'success' } };
    },
  },
};

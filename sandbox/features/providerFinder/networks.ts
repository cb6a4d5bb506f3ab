import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import type { WireProvider } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { dayFromNow } from '../../clock';
import { coveragesFor } from '../benefits/contracts';
import { fieldOf } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';
import { isFuture, plansOf, typesOf } from './plans';
import { memberCriteria, patientOf, text } from './request';

const { NetworkStatusCodes } = ProviderFinder;

const planBody = z.looseObject({ contractUid: text, memberCriteria }).catch({});

/** What the plan covers for the patient whom a request names; without one, what any plan of theirs does now. */
function findCoveredCare(call: Call): Set<string> {
  const body = planBody.parse(call.body);
  const contractUid = body.memberCriteria?.contractUid ?? body.contractUid;
  const patient = patientOf(call);
  const plans = plansOf(call.account).filter((plan) =>
    contractUid ? plan.contractUid === contractUid : !isFuture(plan),
  );
  return new Set(plans.flatMap((plan) => coveragesFor(patient, plan)).flatMap(typesOf));
}

// An answer can hold a thousand providers.
const coveredCare = new WeakMap<Call, Set<string>>();

export function covers(call: Call, careType: string): boolean {
  const covered = coveredCare.get(call) ?? findCoveredCare(call);
  coveredCare.set(call, covered);
  return covered.has(careType);
}

const DAYS: Partial<Record<ProviderFinder.NetworkStatusCodes, number>> = {
  [NetworkStatusCodes.NOT_INNTWK_ASOF]: 30,
  [NetworkStatusCodes.TP_ASOF]: 40,
  [NetworkStatusCodes.TP_UNTIL]: 75,
};

/** How a provider stands to the patient's plan, which has no network for care that it doesn't cover. */
export function networkStatusOf(call: Call, provider: DirectoryProvider): WireProvider['networkStatus'] {
  const { careType } = fieldOf(provider);
  const status = covers(call, careType) ? provider.network : NetworkStatusCodes.TP_OUTNETWORK;
  const inDays = DAYS[status];
  return { coverages: [careType], effectiveDate: inDays === undefined ? undefined : dayFromNow(inDays), status };
}

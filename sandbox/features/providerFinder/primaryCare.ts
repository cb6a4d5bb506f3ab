/*
 * Answers questions about members' primary doctors and lets a member change theirs. Choices are
 * kept per person in one shared map keyed by contract, and whatever reads a doctor goes through a
 * lookup that prefers such a choice to a default worked out from age, relationship and account
 * traits. Checking a change and making it run the same tests, but only making it writes to the
 * map. A new choice therefore shows up in the next request for details without any further step.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import type {
  ModifyPcpResponse,
  PcpChangeReasons,
  PcpDetailsResponse,
  ProviderPcpInfoResponse,
  ValidatePcpResponse,
  WirePcp,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import { type Account, ageOf, type Person } from '../../members';
import { rememberFor } from '../../state';
import { directoryFor, knownProvider } from './directory/directory';
import { splitName } from './directory/people';
import type { DirectoryProvider } from './directory/types';
import { coveredBy, isHmo, plansOf, relationshipOf, statusOf, surrogatePrefix } from './plans';
import { pcpIdsOf } from './records';
import { patientOf, providerOf, text } from './request';

const { ContractStatus, PCPIndicator } = ProviderFinder;

/**
 * The PCP id is stored beside the provider id because a doctor with several offices has one PCP id
 * for each, so the provider alone would not tell which was chosen.
 */
interface ChosenDoctor {
  pcpId: string;
  providerId: string;
  since: string;
}

/** What members have chosen themselves, by contract. */
const choicesOf = rememberFor((_person: Person) => new Map<string, ChosenDoctor>());

/**
 * True after a choice on any contract. A default doctor is worked out on reading and never stored,
 * so it does not count.
 */
export const hasChosenDoctor = (person: Person): boolean => choicesOf(person).size > 0;

const practiceOf = ({ account }: Call, { name, practiceId }: DirectoryProvider) =>
  directoryFor(account).get(practiceId ?? '')?.name ?? name;

/** Spouses and new members have not chosen one yet. Medicare Advantage names one from the first day. */
function usualDoctor(call: Pick<Call, 'account'>, person: Person): DirectoryProvider | undefined {
  // The medicare trait outweighs firstVisit: an account with both is not treated as new and gets a
  // default doctor.
  const isNew = call.account.traits.includes('firstVisit') && !call.account.traits.includes('medicare');
  // The spouse is tested apart from the account's traits, so a spouse starts without a doctor on
  // Medicare too.
  if (person.relationship === 'spouse' || isNew) return undefined;
  // The limit is 18: someone of 17 gets the first name, someone of 18 the second.
  return knownProvider(call.account, ageOf(person) < 18 ? 'Samuel Whitaker' : 'Priya Raman');
}

/** A member's primary doctor on a contract, on the first if none is named. */
export function primaryDoctorOf(
  call: Pick<Call, 'account'>,
  person: Person,
  contractUid = plansOf(call.account)[0]?.contractUid,
) {
  // Choices on one contract say nothing about another, so the same person can have a chosen doctor
  // here and the default there.
  const choice = choicesOf(person).get(contractUid ?? '');
  const provider = choice ? providerOf(call, choice.providerId) : usualDoctor(call, person);
  // Without a choice the first office's id stands for the doctor. The practice name passed in only
  // shapes the affiliation text, which is not read here, so it can be blank.
  const pcpId = choice?.pcpId ?? (provider && pcpIdsOf(provider, '')[0]?.id);
  // A provider without any PCP id counts as no primary doctor at all. A default doctor gets a
  // fixed start date, because nothing was stored for them.
  return provider && pcpId ? { pcpId, provider, since: choice?.since ?? '2021-01-01' } : undefined;
}

/** Gives someone without a primary doctor their first, from today. */
export function assignPrimaryDoctor(account: Account, person: Person, provider: DirectoryProvider): void {
  // Kinds that cannot be primary and virtual providers have no ids. For them nothing is stored and
  // the caller is not told.
  const [pcp] = pcpIdsOf(provider, '');
  // This is the same contract that primaryDoctorOf falls back to, so a later lookup that names no
  // contract finds this entry.
  const contractUid = plansOf(account)[0]?.contractUid ?? '';
  if (pcp) choicesOf(person).set(contractUid, { pcpId: pcp.id, providerId: provider.id, since: dayFromNow(0) });
}

/**
 * Gives undefined when the person has no doctor on the contract, which leaves the member's pcp
 * unset in the details.
 */
function toWirePcp(call: Call, person: Person, contractUid: string): WirePcp | undefined {
  const doctor = primaryDoctorOf(call, person, contractUid);
  if (!doctor) return undefined;
  // Relies on a provider having at least one office. The town may be missing, and then city, state
  // and zip stay undefined.
  const [{ phone, street, town }] = doctor.provider.offices;
  const { firstName: pcpFirstName, lastName: pcpLastName } = splitName(doctor.provider.name);
  return {
    addressOne: street,
    city: town?.city,
    mbrPcpEffectiveDt: doctor.since,
    pcpFirstName,
    pcpId: doctor.pcpId,
    pcpLastName,
    phone,
    providerName: doctor.provider.name,
    state: town && { code: town.state },
    zip: town?.zipCode,
  };
}

/**
 * Lists all contracts of the account whatever the request names. The id sent along only decides
 * which of them is marked as the default.
 */
function details(call: Call): PcpDetailsResponse {
  const { defaultContractUid } = call.parse(z.looseObject({ defaultContractUid: text }));
  const { account } = call;
  return {
    contracts: plansOf(account).map((plan) => {
      const status = statusOf(plan);
      const planNm = plan.coverage[0]?.planNm ?? account.planName;
      // A plan without a start date is shown as starting today.
      const planStartDate = plan.effectiveDt ?? dayFromNow(0);
      return {
        contractStatus: status,
        contractUid: plan.contractUid,
        defaultContract: plan.contractUid === defaultContractUid,
        effectiveDt: planStartDate,
        members: coveredBy(plan, account).map((person) => ({
          ageAsOnPcpEffDt: ageOf(person),
          firstName: person.firstName,
          genderCode: person.gender,
          lastName: person.lastName,
          mbrUid: person.mbrUid,
          pcp: toWirePcp(call, person, plan.contractUid),
          relationshipCode: relationshipOf(person),
        })),
        pcpIndicator: isHmo(account) ? PCPIndicator.PCP_REQUIRED : PCPIndicator.PCP_OPTIONAL,
        planNm,
        planStartDate,
        plans: [
          {
            coverageStatus:
              status === ContractStatus.ACTIVE ? call.say('Active', 'Activo') : call.say('Future', 'Futuro'),
            planNm,
            planStartDate,
          },
        ],
        sourceSystem: plan.sourceSystemId,
        surrogatePrefix: surrogatePrefix(plan),
      };
    }),
  };
}

/**
 * The code goes out both as the code and as the value of a reason. The label is picked from the
 * two languages when a request comes in.
 */
const REASONS: [code: string, english: string, spanish: string][] = [
  ['10', 'I moved', 'Me mudé'],
  ['20', 'I want an office closer to me', 'Quiero un consultorio más cercano'],
  ['30', 'I prefer another doctor', 'Prefiero otro médico'],
];

/** Only active plans ask why. */
const changeReasons = ({ account, say }: Call): PcpChangeReasons => ({
  contracts: plansOf(account).map((plan) => ({
    contractStatus: statusOf(plan),
    contractUid: plan.contractUid,
    reasons:
      statusOf(plan) === ContractStatus.ACTIVE
        ? REASONS.map(([code, english, spanish]) => ({ code, label: say(english, spanish), value: code }))
        : [],
  })),
});

function providerInfo(call: Call): ProviderPcpInfoResponse {
  const provider = providerOf(call, call.parse(z.looseObject({ providerIdentifier: z.string() })).providerIdentifier);
  const pcpInfoList = pcpIdsOf(provider, practiceOf(call, provider));
  // Without this, someone who cannot be a primary doctor would still get one entry per plan, each
  // with an empty list.
  if (pcpInfoList.length === 0) return { pcpInfos: [] };
  const isForChildren = provider.kind === 'pediatrics';
  // Pediatrics gives 0 to 18, internal medicine 18 to 120, and other kinds 0 to 120. The range
  // depends on the provider alone and is repeated for each plan.
  return {
    pcpInfos: plansOf(call.account).map((plan) => ({
      allowedAgeRange: {
        highAgeRangeValue: isForChildren ? 18 : 120,
        lowAgeRangeValue: provider.kind === 'internal' ? 18 : 0,
      },
      contractUid: plan.contractUid,
      pcpInfoList,
      prefix: surrogatePrefix(plan),
    })),
  };
}

/** The doctors of each town's family practice who refuse, by their place in it. */
const REFUSALS: Partial<Record<number, string>> = {
  21: 'PCP204',
  22: 'PCP503',
  23: 'PCP101',
  // A code that nobody has a message for.
  24: 'PCP999',
};
/**
 * Brings a provider's number back to the place in the town: 81 % 60 is 21, so provider 81 refuses
 * with PCP204 just as provider 21 does.
 */
const PROVIDERS_PER_TOWN = 60;

const changeBody = z.looseObject({
  contractUid: z.string(),
  pcpInfo: z.looseObject({ pcpId: z.string(), pcpTrmntnRsnCd: text }),
});

/**
 * PCP ids are not indexed but derived from provider and office, so this goes through the whole
 * directory. An id of any office leads to its provider.
 */
function findByPcpId(account: Account, pcpId: string): DirectoryProvider {
  const found = [...directoryFor(account).values()].find((provider) =>
    pcpIdsOf(provider, '').some(({ id }) => id === pcpId),
  );
  if (!found) throw new HttpError(404, 'No doctor has that PCP id.');
  return found;
}

/**
 * An unknown contract or PCP id throws, but a refusal by the doctor is returned as a code, so that
 * one caller can report it and the other can fail with it.
 */
function checkChange(call: Call) {
  const { contractUid, pcpInfo } = call.parse(changeBody);
  if (!plansOf(call.account).some((plan) => plan.contractUid === contractUid)) {
    throw new HttpError(403, 'That contract is not yours.');
  }
  const provider = findByPcpId(call.account, pcpInfo.pcpId);
  // The code is undefined for a doctor who accepts, since the table holds only those who refuse.
  return { contractUid, errorCode: REFUSALS[provider.number % PROVIDERS_PER_TOWN], pcpId: pcpInfo.pcpId, provider };
}

function change(call: Call): ModifyPcpResponse {
  const { contractUid, errorCode, pcpId, provider } = checkChange(call);
  // Must come before the map is written, so that a refused change leaves the former doctor in
  // place.
  if (errorCode) throw new HttpError(409, { errorCode });
  const start = plansOf(call.account).find((plan) => plan.contractUid === contractUid)?.effectiveDt;
  // At once, or with the plan. The care team shows the new doctor from then on.
  const since = DateTime.max(DateTime.now(), DateTime.fromISO(start ?? '2021-01-01'));
  // The same day goes out in two forms: a plan starting on 1 January 2031 is stored as 2031-01-01,
  // which the details pass on, and answered as 01/01/2031. A later change on the same contract
  // replaces this entry.
  choicesOf(patientOf(call)).set(contractUid, { pcpId, providerId: provider.id, since: since.toFormat('yyyy-MM-dd') });
  return { pcpEffectiveDt: since.toFormat('MM/dd/yyyy') };
}

/**
 * A refusal is a normal answer here, not an HTTP error, and nothing is stored. A foreign contract
 * or an unknown id still throws.
 */
const validate = (call: Call): ValidatePcpResponse => ({ results: [{ errorCode: checkChange(call).errorCode }] });

export const primaryCareOperations = {
  GET_PRIMARY_CARE_PHYSICIAN_CHANGE_REASONS: changeReasons,
  GET_PRIMARY_CARE_PHYSICIAN_DETAILS: details,
  GET_PROVIDER_PRIMARY_CARE_PHYSICIAN_INFO: providerInfo,
  UPDATE_PRIMARY_CARE_PHYSICIAN: change,
  VALIDATE_PRIMARY_CARE_PHYSICIAN: validate,
};

/*
 * Answers what the claim submission needs to know before a claim is sent: the questions to ask,
 * the details to fill in beforehand, the people who can be patients, and whether codes and a
 * location are acceptable. Most answers are computed from the account or the request. The one
 * piece of state is the contact details remembered per account, which `keepContact` writes and
 * `getDemographics` prefers over the account's own.
 */
import { z } from 'zod';

import { AddressType, Benefits, Business } from '@core/models';
import type {
  ContactInformation,
  DiagnosisCodesResult,
  ProcedureCodesResult,
  Questionnaire,
} from '@sdks/claims/contract';
import { questionsFor } from '@sdks/claims/mocks/questionnaire';
import type { MemberDemographicsResponse } from '@sdks/claims/services/wire/account';
import type { GrendalLookUpResponse, SupplementalPatientsResponse } from '@sdks/claims/services/wire/submission';

import type { Call } from '../../backend/Call';
import { type Account, household } from '../../members';
import { rememberFor } from '../../state';
import { contractsOf } from '../benefits/contracts';
import { genderOf, toMemberDto } from './claimRecords';

/**
 * Matched by exact spelling after the form check, so M54.5 is reported as expired and M545 is not.
 */
const EXPIRED_CODES = new Set(['M54.5', '99201']);

const { CoverageTypeCode: Code } = Benefits;
const SUPPLEMENTAL: string[] = [
  Code.SUPPLEMENTAL_HEALTH_ACCIDENTAL,
  Code.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS,
  Code.SUPPLEMENTAL_HEALTH_HOSPITAL_INDEMNITY,
];

/**
 * One matching code in one contract is enough; the nested lists of contracts, coverages and types
 * are flattened first.
 */
export const hasCoverage = (account: Account, codes: string[]) =>
  contractsOf(account)
    .flatMap(({ coverage }) => coverage.flatMap(({ coverageType }) => coverageType))
    .some(({ coverageTypeCd }) => codes.includes(coverageTypeCd.code));

const hasSupplemental = (account: Account) =>
  account.business === Business.COMMERCIAL && hasCoverage(account, SUPPLEMENTAL);

export function getQuestionnaire({ account, say }: Call): Questionnaire {
  // `say` returns the text for the language of the call, so handing it two language tags reveals
  // which language that is. `questionsFor` needs a picker of its own, built from this answer.
  const isSpanish = say('en', 'es') === 'es';
  const plan = { hasSupplemental: hasSupplemental(account), hasVendors: account.traits.includes('carveOuts') };
  return { questions: questionsFor((english, spanish) => (isSpanish ? spanish : english), plan) };
}

/**
 * The holder starts empty and is changed in place, which is why it is an object with an optional
 * field and not the contact itself.
 */
const contactOf = rememberFor((_account: Account): { kept?: ContactInformation } => ({}));

/** Keeps the contact details of a claim for the next one, if the member has asked for it. */
export function keepContact(account: Account, contact: ContactInformation | undefined): void {
  // Without the member's consent nothing is written, and details kept earlier stay as they are.
  if (contact?.isContactInformationSaved) contactOf(account).kept = contact;
}

export function getDemographics({ account }: Call): MemberDemographicsResponse {
  const { kept } = contactOf(account);
  // Kept details name the street `streetAddress`; it is copied to `street` so that both sources
  // can be read alike. Once details are kept, the phone numbers come from them too and the
  // account's own phone is left out, while a missing email still falls back to the account.
  const { city, state, street, zipCode } = kept ? { ...kept, street: kept.streetAddress } : account.address;
  return {
    address: [
      {
        addressLineOne: street,
        addressTypeCd: { code: AddressType.DEFAULT },
        addressUid: 'home',
        city,
        countryCd: 'US',
        stateCd: { code: state },
        zipCd: zipCode,
      },
    ],
    emailId: kept?.email ?? account.email,
    homePhn: kept?.primaryPhoneNumber,
    member: household(account).map(toMemberDto),
    mobilePhn: kept ? undefined : account.phone,
    workPhn: kept?.alternatePhoneNumber,
  };
}

export function getSupplementalPatients({ account }: Call): SupplementalPatientsResponse {
  return {
    patients: household(account).map((person) => {
      // Picks the fields by name so that nothing else held about a person ends up in the answer.
      const { dateOfBirth, firstName, lastName, mbrUid } = person;
      return { dateOfBirth, firstName, gender: genderOf(person), lastName, mbrUid };
    }),
  };
}

/** Knows every code that has the form of one. An entry may hold several, separated by commas. */
export function checkDiagnosisCodes(call: Call): DiagnosisCodesResult {
  const { diagnosisCodes } = call.parse(z.object({ diagnosisCodes: z.array(z.string()) }));
  // An entry such as "M54.5, E11" becomes two codes, and the trim removes the space that would
  // fail the pattern.
  const codes = diagnosisCodes.flatMap((entry) => entry.split(',')).map((code) => code.trim());
  // A capital letter and two digits are required; a dot is optional but needs one to four
  // characters after it. E11 and E11.9 pass, while "E11." and e11 do not. Codes that fail are left
  // out, not returned with a mark.
  return {
    validDiagnosisCodes: codes
      .filter((code) => /^[A-Z]\d{2}(\.?[0-9A-Z]{1,4})?$/.test(code))
      .map((diagnosisCode) => ({ diagnosisCode, isExpired: EXPIRED_CODES.has(diagnosisCode) })),
  };
}

export function checkProcedureCodes(call: Call): ProcedureCodesResult {
  // Here an entry is one code, with no splitting or trimming, so a value with a space or comma
  // fails the pattern. 99201 passes it and comes back as expired.
  const { procedureCodes } = call.parse(z.object({ procedureCodes: z.array(z.string()) }));
  return {
    validProcedureCodes: procedureCodes
      .filter((code) => /^[1-9A-V]\d{4}$/.test(code))
      .map((procedureCode) => ({ isExpired: EXPIRED_CODES.has(procedureCode), procedureCode })),
  };
}

export function lookUpLocation(call: Call): GrendalLookUpResponse {
  const { provStCode } = call.parse(z.object({ provStCode: z.string().optional(), provZipCode: z.string() }));
  // A request without a state code gives false, since undefined does not equal the state of the
  // address.
  return { gdSystemIndicator: provStCode === call.account.address.state };
}

/*
 * Lets a member browse extra benefits, choose some and confirm that they qualify. The catalogue
 * and the contract's limits come from the shared mocks, while choices and confirmations are
 * remembered by person, so what one call stores is what the later GET operations report.
 */
import { z } from 'zod';

import { Benefits } from '@core/models';
import { allExtras, contractExtras } from '@sdks/benefits/mocks/extras';
import { ApiResponseType, BenefitType, ResponseCode } from '@sdks/benefits/services/types';
import type { InsertEssentialExtrasResponse, SelectedEssentialExtrasResponse } from '@sdks/benefits/services/wire';

import type { Call } from '../../backend/Call';
import type { Person } from '../../members';
import { rememberFor } from '../../state';
import { contractOf } from './contracts';

const { SelfConfirmationStatus: Status } = Benefits;

const selectionsOf = rememberFor((_person: Person): SelectedEssentialExtrasResponse['Selections'] => []);

// Meals are left for the member to confirm.
const confirmationsOf = rememberFor(
  (_person: Person) =>
    new Map([
      ['PEST', Status.DENIED],
      ['UTIL', Status.ACTIVE],
    ]),
);

/**
 * `StartDate` must be a calendar date such as 2025-03-01; one with a time of day doesn't match.
 */
const selection = z.object({
  BenefitType: z.enum(BenefitType),
  ChronicConditionConfirmation: z.boolean(),
  ContractId: z.string(),
  GroupId: z.string(),
  StartDate: z.iso.date(),
});

function select(call: Call): InsertEssentialExtrasResponse {
  const choice = call.parse(selection);
  const selections = selectionsOf(call.person);
  const extra = allExtras(call.say).benefits.find(({ benefitType }) => benefitType === choice.BenefitType);
  // The type must be in the catalogue, an SSBCI extra needs the chronic condition confirmed, and
  // there must be room: with a maximum of two, a third choice fails. A refusal is an ordinary
  // answer with a failure code, not an error.
  const isAllowed =
    extra &&
    (!extra.isSsbci || choice.ChronicConditionConfirmation) &&
    selections.length < contractExtras.maxSelections;
  if (isAllowed) selections.push({ BenefitType: choice.BenefitType, StartDate: choice.StartDate });
  return {
    InsertMemberEveryDayEssentialDetailsResult: isAllowed
      ? { Code: ResponseCode.SUCCESS_CODE, Type: ApiResponseType.SUCCESS }
      : { Code: ResponseCode.FAILURE_CODE, Type: ApiResponseType.FAILURE },
  };
}

export const extrasOperations = {
  GET_ALL_ESSENTIAL_EXTRAS: (call: Call) => allExtras(call.say),
  // Other contracts get an empty list of types instead of an error. The spread makes a copy, so
  // the shared `contractExtras` keeps its own list.
  GET_CONTRACT_ESSENTIAL_EXTRAS: (call: Call) =>
    contractOf(call).planIndicators?.includes(Benefits.PlanIndicator.MEDICARE_ADVANTAGE)
      ? contractExtras
      : { ...contractExtras, benefitTypes: [] },
  GET_SELECTED_ESSENTIAL_EXTRAS: (call: Call) => ({ Selections: selectionsOf(call.person) }),
  INSERT_ESSENTIAL_EXTRAS: select,
  GET_BENEFIT_ENABLE_STATUS: (call: Call) => ({
    selfConfirmationStatus: confirmationsOf(call.person).get(call.params.benefitTypeCode ?? '') ?? Status.NOT_INITIATED,
  }),
  // Overwrites whatever status the type had, so PEST goes from denied to submitted. A type that
  // was never stored reads as not initiated until then.
  SUBMIT_SELF_CONFIRMATION: (call: Call) => {
    confirmationsOf(call.person).set(
      call.parse(z.object({ benefitTypeCode: z.string() })).benefitTypeCode,
      Status.SUBMITTED,
    );
    return { caseCount: 1 };
  },
};

/*
 * Builds the request for a supplemental claim from the answers, the patient and the kind of claim.
 * The exported function shares the work out by section: conditions, encounter, facilities, patient
 * and care providers. Facilities and providers come from lists, so their functions read the
 * answers of one entry, while the others read those of the whole form. Optional parts turn
 * undefined when their answers are missing, but the texts of a facility or provider fall back to
 * an empty string.
 */
import {
  DeliveryType,
  EncounterInstanceType,
  type EncounterServiceType,
  type SupplementalClaimRequest,
} from '@models/lib/claims';
import { type Patient, PhoneType } from '@models/lib/common';

import { asEnumOrUndefined } from '@core/utils';

import type { Answers } from '../../questionnaire/answers/visibility';
import { findFieldById } from '../../questionnaire/model/normalizeQuestionnaire';
import type { QuestionnaireResult } from '../../questionnaire/useQuestionnaireForm';
import type { SupplementalClaimKind } from '../../submission/formTypes';
import {
  combineDateTime,
  entriesOf,
  getDateValue,
  getOptionalStringValue,
  getStringValue,
  isNo,
  isYes,
} from './answerReaders';
import { getDisplayNameForValue, groupConditionsByCategory } from './groupConditionsByCategory';
import { toPhoneValue, transformPatientInfo } from './transformPatientInfo';

type Encounter = SupplementalClaimRequest['encounter'];

const toDeliveryType = asEnumOrUndefined(DeliveryType);

/**
 * The delivery type and the date are both required: if either is missing or can't be read, the
 * whole block is left out, along with its yes and no answers.
 */
function transformPregnancy(values: Answers) {
  const expectedTypeOfDelivery = toDeliveryType(values.expectedTypeOfDelivery);
  const firstDayOfLastPeriod = getDateValue('firstDayOfLastPeriod', values);
  if (!expectedTypeOfDelivery || !firstDayOfLastPeriod) return undefined;
  return {
    expectedTypeOfDelivery,
    firstDayOfLastPeriod,
    hasBeenPregnantBefore: isYes('hasBeenPregnantBefore', values),
    hasPregnancyComplications: isYes('hasPregnancyComplications', values),
  };
}

function transformAdditionalInfo({
  normalizedQuestionnaire,
  values,
}: QuestionnaireResult): Encounter['additionalInfo'] {
  // A health screening has no history to ask about.
  if (!findFieldById(normalizedQuestionnaire, 'isFirstClaim')) return undefined;
  const natureOfStay = getOptionalStringValue('natureOfStay', values);
  // An unanswered anyLawFirmInvestigated stays undefined, so that silence is not reported as a no.
  // natureOfStay is sent as the label of the chosen option, or as the raw value if no option
  // matches.
  return {
    anyLawFirmInvestigated: values.anyLawFirmInvestigated ? isYes('anyLawFirmInvestigated', values) : undefined,
    hasPreviousSimilarCondition: isNo('isFirstClaim', values),
    instanceType: isYes('isFirstClaim', values) ? EncounterInstanceType.FirstTime : EncounterInstanceType.FollowUp,
    natureOfStay:
      natureOfStay && getDisplayNameForValue(natureOfStay, findFieldById(normalizedQuestionnaire, 'natureOfStay')),
    pregnancy: transformPregnancy(values),
  };
}

/**
 * symptomsFirstAppear is read as a time of day on the date of first treatment: 03/08/2026 with
 * 9:05 PM gives 2026-03-08T21:05:00 and the local offset. It is checked first because
 * combineDateTime would otherwise fill in midnight for a missing time.
 */
function transformEncounter(result: QuestionnaireResult, serviceType: EncounterServiceType): Encounter {
  const { values } = result;
  const start = getDateValue('firstDateTreated', values);
  const reason = getOptionalStringValue('natureOfIllness', values);
  return {
    actualPeriod: start ? { start } : undefined,
    additionalInfo: transformAdditionalInfo(result),
    reason: reason ? [{ use: reason }] : undefined,
    recordedDate: values.symptomsFirstAppear
      ? combineDateTime('firstDateTreated', 'symptomsFirstAppear', values)
      : undefined,
    serviceType: { text: serviceType },
  };
}

/**
 * Either end of the stay may be missing. The period is left out only if both are.
 */
function transformFacility(entry: Answers): SupplementalClaimRequest['facility'][number] {
  const start = combineDateTime('dateAdmitted', 'timeAdmitted', entry);
  const end = combineDateTime('dateDischarged', 'timeDischarged', entry);
  return {
    organizationName: getStringValue('facilityName', entry),
    servicedPeriod: start || end ? { end, start } : undefined,
  };
}

function transformServiceProvider(entry: Answers): SupplementalClaimRequest['serviceProvider'][number] {
  // The first address line is sent even if empty, so it keeps its place at the front; the second
  // is added only when filled in. No address at all therefore gives a list with one empty string.
  const secondLine = getOptionalStringValue('providerAddress2', entry);
  return {
    contact: {
      address: {
        city: getStringValue('providerCity', entry),
        line: [getStringValue('providerAddress', entry), ...(secondLine ? [secondLine] : [])],
        postalCode: getStringValue('providerZip', entry),
        state: getStringValue('providerState', entry),
      },
      telephone: [[{ system: PhoneType.Phone, value: toPhoneValue(getStringValue('providerPhone', entry)) }]],
    },
    professionalName: { text: getStringValue('providerName', entry) },
    serviceDate: getDateValue('treatmentDate', entry) ?? '',
    specialty: { display: getStringValue('speciality', entry) },
  };
}

/** The answers as the back end takes them. */
export function transformFormToApiRequest(
  result: QuestionnaireResult,
  patient: Patient,
  { serviceType, submissionType }: SupplementalClaimKind,
): SupplementalClaimRequest {
  const { values } = result;
  const chosen = groupConditionsByCategory(result);
  // Spreading false adds nothing, so without chosen conditions the request has no condition key at
  // all, rather than one set to undefined or to an empty list.
  return {
    ...(chosen.length > 0 && { condition: chosen }),
    encounter: transformEncounter(result, serviceType),
    facility: entriesOf('facilityInfo', values).map(transformFacility),
    patient: transformPatientInfo(values, patient, submissionType),
    serviceProvider: entriesOf('careProviderInfo', values).map(transformServiceProvider),
  };
}

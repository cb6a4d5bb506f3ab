/*
 * Maps each kind of claim to the form it belongs to and, for a few kinds, to a questionnaire. The
 * two tables are independent: the first sorts kinds into broad form types, the second decides
 * whether the claims screens handle the submission or the host does. A kind can have a form type
 * and no questionnaire, as `SupplementalClaims` does. The lookups return undefined for a kind that
 * isn't listed.
 */
import { EncounterServiceType, FormType, SubmissionType } from '@models/lib/claims';

import { keysOf } from '@core/utils';

import type { ClaimFormType } from '../paths';

/**
 * Each kind stands in one list only. The lookup stops at the first list that contains it, so a
 * second entry would have no effect. `Lab`, for example, gives `medical`. The `Record` type makes
 * the compiler ask for a list when `ClaimFormType` gains a member.
 */
const FORM_TYPES: Record<ClaimFormType, SubmissionType[]> = {
  dental: [
    SubmissionType.DentalClaims,
    SubmissionType.DentalDds,
    SubmissionType.DentalDq,
    SubmissionType.DentalLds,
    SubmissionType.DentalWds,
  ],
  medical: [
    SubmissionType.MedicalClaims,
    SubmissionType.Covid19Claims,
    SubmissionType.DurableMedicalEquipment,
    SubmissionType.Lab,
  ],
  prescriptions: [SubmissionType.Rx, SubmissionType.SpecialtyRx],
  'spending-account': [SubmissionType.SpendingAccount],
  'supplement-health': [
    SubmissionType.SupplementalClaims,
    SubmissionType.SupplementalClaimsAccident,
    SubmissionType.SupplementalClaimsCriticalIllness,
    SubmissionType.SupplementalClaimsHospitalCare,
    SubmissionType.SupplementalClaimsHospitalIndemnity,
    SubmissionType.HealthScreening,
  ],
  vision: [
    SubmissionType.VisionClaims,
    SubmissionType.VisionEyemed,
    SubmissionType.VisionEyeq,
    SubmissionType.VisionIcr,
    SubmissionType.VisionPec,
    SubmissionType.VisionSupervision,
    SubmissionType.VisionOptivane,
    SubmissionType.VisionVsp,
  ],
};

/** The form that a kind of claim is written on. */
export const getFormTypeFromSubmissionType = (type: SubmissionType | undefined): ClaimFormType | undefined =>
  keysOf(FORM_TYPES).find((formType) => type && FORM_TYPES[formType].includes(type));

/**
 * Narrower than `FormType`, so that code working with a questionnaire has only these five cases to
 * cover.
 */
type SupplementalFormType =
  | FormType.Accident
  | FormType.Care
  | FormType.Critical
  | FormType.HealthScreening
  | FormType.Indemnity;

interface SupplementalForm {
  formType: SupplementalFormType;
  /**
   * Not unique: health screening and critical illness share `CriticalIllness`. The kind of claim
   * can't be derived back from it.
   */
  serviceType: EncounterServiceType;
}

/** The claims that are submitted here, with the questionnaire of each. All others belong to the rest of the app. */
const QUESTIONNAIRES: Partial<Record<SubmissionType, SupplementalForm>> = {
  [SubmissionType.HealthScreening]: {
    formType: FormType.HealthScreening,
    // The record has no type for it. What it is, the submission type tells.
    serviceType: EncounterServiceType.CriticalIllness,
  },
  [SubmissionType.SupplementalClaimsAccident]: {
    formType: FormType.Accident,
    serviceType: EncounterServiceType.Accidental,
  },
  [SubmissionType.SupplementalClaimsCriticalIllness]: {
    formType: FormType.Critical,
    serviceType: EncounterServiceType.CriticalIllness,
  },
  [SubmissionType.SupplementalClaimsHospitalCare]: {
    formType: FormType.Care,
    serviceType: EncounterServiceType.Pregnancy,
  },
  [SubmissionType.SupplementalClaimsHospitalIndemnity]: {
    formType: FormType.Indemnity,
    serviceType: EncounterServiceType.OtherHospital,
  },
};

export function getQuestionnaireFromSubmissionType(submissionType: SubmissionType | undefined) {
  const questionnaire = submissionType && QUESTIONNAIRES[submissionType];
  // Adds the submission type, which keeps apart the entries with the same service type. The spread
  // makes a new object, so setting a property on the result leaves the table as it is. An
  // undefined or unlisted kind gives undefined.
  return questionnaire && { ...questionnaire, submissionType };
}

/**
 * Derived from the function, so a field added to `SupplementalForm` shows up here by itself.
 */
export type SupplementalClaimKind = NonNullable<ReturnType<typeof getQuestionnaireFromSubmissionType>>;

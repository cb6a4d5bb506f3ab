/*
 * Defines the data behind the supplemental claim form: which sections a kind of claim has, the
 * schema and blank values for them, and how one section is judged. The form edits values of type
 * ClaimValues under the keys that getInitialValues fills. getSectionReport then looks up the key
 * of a section, parses that part alone and gives back the data to submit. Sections, schema keys
 * and initial values must stay in step, so a new section has to be added to each of them.
 */
import type { Control } from 'react-hook-form';
import { z } from 'zod';

import { Claims } from '@core/models';

import type { ClaimsContent } from '../../content';
import { SupplementalBenefitClaimFormType as Section } from '../../services/types';
import {
  addOnlineClaimsFacilityFormValidationSchema,
  addOnlineClaimsProviderFormValidationSchema,
  getSupplementalBenefitAnswersSchema,
  onlineSupplementalBenefitAccidentalClaimFormValidationSchema,
  onlineSupplementalBenefitCriticalIllnessClaimFormValidationSchema,
  onlineSupplementalBenefitOtherHospitalStayClaimFormValidationSchema,
  onlineSupplementalBenefitPregnancyClaimFormValidationSchema,
} from './schemas';

const Kind = Claims.SubmissionType;

/** Each kind of claim opens with the section that describes what happened. */
const FIRST_SECTION: Partial<Record<Claims.SubmissionType, Section>> = {
  [Kind.SUPPLEMENTAL_CLAIMS_ACCIDENT]: Section.ACCIDENT_CLAIM_INFO,
  [Kind.SUPPLEMENTAL_CLAIMS_CRITICAL_ILLNESS]: Section.CRITICAL_ILLNESS_CLAIM_INFO,
  [Kind.SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE]: Section.PREGNANCY_CLAIM_INFO,
  [Kind.SUPPLEMENTAL_CLAIMS_HOSPITAL_INDEMNITY]: Section.OTHER_HOSPITAL_STAY_CLAIM_INFO,
};

/**
 * The order of the list is the order of the claim, and the opening section is the one that differs
 * between kinds. A kind without an entry in FIRST_SECTION throws here, so callers must pass a
 * supplemental kind.
 */
export function getSections(kind: Claims.SubmissionType): Section[] {
  const first = FIRST_SECTION[kind];
  if (!first) throw new Error(`${kind} is no supplemental claim`);
  return [
    first,
    Section.CARE_PROVIDER_INFORMATION,
    Section.FACILITY_INFORMATION,
    Section.GENERAL_QUESTIONS,
    Section.SUPPORTING_DOCUMENT,
    Section.CLAIMANT_CERTIFICATION_AND_FRAUD_DISCLAIMER,
  ];
}

export const isHospitalStay = (kind: Claims.SubmissionType) =>
  kind === Kind.SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE || kind === Kind.SUPPLEMENTAL_CLAIMS_HOSPITAL_INDEMNITY;

/** One form holds every section, so that a section keeps what was typed while another one is open. */
export function getClaimSchema(content: ClaimsContent, kind: Claims.SubmissionType) {
  // The schema also holds the opening sections of the other kinds, whose blank values break their
  // rules. In an accident claim, for example, the pregnancy part stays empty and would be refused.
  // That is why sections are parsed one by one through getSectionReport and not as a whole.
  const texts = content.onlineSupplementalClaim;
  // The kind of claim affects just the minimum number of facilities: 1 for the two hospital kinds,
  // 0 otherwise. At least one provider is needed for each kind, and selfAttested must be true, so
  // its initial false is refused.
  return z.object({
    accident: onlineSupplementalBenefitAccidentalClaimFormValidationSchema(texts.accidentalClaimForm),
    criticalIllness: onlineSupplementalBenefitCriticalIllnessClaimFormValidationSchema(texts.criticalIllnessClaimForm),
    facilities: z
      .array(addOnlineClaimsFacilityFormValidationSchema(texts.facilityInformation.errors))
      .min(isHospitalStay(kind) ? 1 : 0),
    generalQuestions: getSupplementalBenefitAnswersSchema(content),
    hospitalStay: onlineSupplementalBenefitOtherHospitalStayClaimFormValidationSchema(texts.otherHospitalStayClaimForm),
    memberId: z.string(),
    pregnancy: onlineSupplementalBenefitPregnancyClaimFormValidationSchema(texts.pregnancyClaimForm),
    providers: z.array(addOnlineClaimsProviderFormValidationSchema(texts.careProviderInformation)).min(1),
    selfAttested: z.boolean().refine((isChecked): boolean => isChecked),
  });
}

type ClaimSchema = ReturnType<typeof getClaimSchema>;
/**
 * What the fields hold while the member types. The parsed output differs: general questions, for
 * instance, turn from answers and follow-up values into one questionAnswers list. SectionProps
 * therefore names both types.
 */
export type ClaimValues = z.input<ClaimSchema>;

export interface SectionProps {
  control: Control<ClaimValues, unknown, z.output<ClaimSchema>>;
}

/**
 * Supporting documents have no entry, so the type of getSectionReport does not accept that
 * section. The literal values from "as const" let the compiler check them against the schema keys.
 */
const SECTION_FIELDS = {
  [Section.ACCIDENT_CLAIM_INFO]: 'accident',
  [Section.CARE_PROVIDER_INFORMATION]: 'providers',
  [Section.CLAIMANT_CERTIFICATION_AND_FRAUD_DISCLAIMER]: 'selfAttested',
  [Section.CRITICAL_ILLNESS_CLAIM_INFO]: 'criticalIllness',
  [Section.FACILITY_INFORMATION]: 'facilities',
  [Section.GENERAL_QUESTIONS]: 'generalQuestions',
  [Section.OTHER_HOSPITAL_STAY_CLAIM_INFO]: 'hospitalStay',
  [Section.PREGNANCY_CLAIM_INFO]: 'pregnancy',
} as const;

/** What a section hands to the claim, or nothing while it breaks a rule. */
export function getSectionReport(
  schema: ClaimSchema,
  values: Partial<Record<keyof ClaimValues, unknown>>,
  section: keyof typeof SECTION_FIELDS,
): unknown {
  // safeParse does not throw; its data is undefined when parsing fails. Compare the report with
  // undefined rather than its length: an accident claim without facilities reports [], which is a
  // complete section.
  const field = SECTION_FIELDS[section];
  return schema.shape[field].safeParse(values[field]).data;
}

/**
 * Yes-or-no questions in the opening sections start as null, which the schemas refuse until the
 * member answers. The general questions start as false, a valid answer, so that section already
 * reports six noes when untouched. Diseases are copied with their own selected flag, which keeps
 * the member's choice out of the shared content.
 */
export function getInitialValues({ onlineSupplementalClaim: texts }: ClaimsContent, memberId: string): ClaimValues {
  // The accident section has no symptomsOccurrenceTime, so it spells out its blank instanceType
  // instead of spreading these.
  const common = { instanceType: '', symptomsOccurrenceTime: '' };
  return {
    accident: {
      accidentType: '',
      addressLineOne: '',
      addressLineTwo: '',
      city: '',
      dateOfAccident: '',
      description: '',
      instanceType: '',
      investigate: null,
      natureOfInjury: '',
      state: '',
      timeOfAccident: '',
      workRelated: null,
      zip: '',
    },
    criticalIllness: {
      ...common,
      diseaseCategories: texts.criticalIllnessClaimForm.diseaseCategories.map(({ diseases, name }) => ({
        diseases: diseases.map((disease) => ({ ...disease, selected: false })),
        name,
      })),
      hasPreviousSimilarCondition: null,
      natureOfIllness: '',
      treatmentDate: '',
    },
    facilities: [],
    generalQuestions: {
      answers: {
        ADDITIONAL_POLICY_CHECK: false,
        DISABILITY_CHECK: false,
        EMPLOYMENT: false,
        FULL_TIME_STUDENT: false,
        MARITAL_STATUS: false,
        MEDICAID_CHECK: false,
      },
      hoursWorked: '',
      planName: '',
      policyNumber: '',
    },
    hospitalStay: { ...common, diagnosisDate: '', natureOfStay: '' },
    memberId,
    pregnancy: {
      ...common,
      dateOfDelivery: '',
      dateOfPregnancy: '',
      expectedTypeOfDelivery: '',
      firstDayOfLastPeriod: '',
      hasBeenPregnantBefore: null,
      hasPregnancyComplications: null,
    },
    providers: [],
    selfAttested: false,
  };
}

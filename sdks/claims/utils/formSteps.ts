/*
 * Names each piece of a claim that the steps collect, with the type of its value, so that screens
 * can share answers through one form. The step objects are made once, when the module loads, and
 * the form is handed to them on use, as forgetBill does. The imports from screens and components
 * are type-only, so they vanish at run time and loading the steps doesn't load those screens.
 */
import type { PickedFile } from '@core/files';
import { FormStep, type LongForm } from '@core/forms';
import type { Claims } from '@core/models';
import type { AdditionalInsurance } from '@sdks/profile/contract';

import type { ContactValues } from '../components/Contact/contactForm';
import type { PatientFormValues } from '../components/Patient/patientForm';
import type { MoreAnswers } from '../screens/AdditionalPatientInfo/useAdditionalPatientInfo';
import type { ClaimTypeAnswers } from '../screens/ClaimType/useClaimType';
import type { HealthScreeningValues } from '../screens/HealthScreening/useHealthScreening';
import type { MedicalClaimValues } from '../screens/MedicalClaim/medicalClaimValues';
import type { DateOfServicePlanYears } from '../screens/MissingInfo/usePlanYears';
import type { Choice } from '../screens/QuestionAnswers/useQuestionAnswers';
import type { BillingValues } from '../screens/SubmissionWizard/BillingInformation/billingSchema';
import type { ClaimValues } from '../screens/SupplementalClaim/claimForm';
import type { ReceiptValues } from '../screens/TestKitReceipt/receiptForm';
import type { SubmitClaimFilesRequest } from '../services/types';

/** What a member gives in the steps of a claim. */
export const steps = {
  attachments: new FormStep<PickedFile[]>(),
  claimType: new FormStep<ClaimTypeAnswers>(),
  /** By question of the submission center. */
  choices: new FormStep<Partial<Record<string, Choice>>>(),
  contact: new FormStep<ContactValues>(),
  editsContact: new FormStep<boolean>(),
  insurance: new FormStep<AdditionalInsurance | undefined>(),
  medicalClaim: new FormStep<MedicalClaimValues>(),
  moreAnswers: new FormStep<MoreAnswers>(),
  patient: new FormStep<PatientFormValues>(),
  planYear: new FormStep<DateOfServicePlanYears | undefined>(),
  /** Whose services the draft has been narrowed to. */
  planYearOfDraft: new FormStep<DateOfServicePlanYears>(),
  receipt: new FormStep<ReceiptValues>(),
  /** The bill that the back end has read, or is reading. */
  upload: new FormStep<{ request: SubmitClaimFilesRequest; submissionId: string }>(),

  // Supplemental benefits
  healthScreening: new FormStep<HealthScreeningValues>(),
  supplementalClaim: new FormStep<ClaimValues>(),

  // The older wizard
  billing: new FormStep<BillingValues>(),
  country: new FormStep<string>(),
  flow: new FormStep<Claims.OnlineClaimsSubmissionFlowType | undefined>(),
};

/** Another bill is checked anew. */
export function forgetBill(form: LongForm): void {
  // Only answers that hang on the bill go. Patient, contact, insurance and claim type stay, and
  // upload is left as it is too. planYear and planYearOfDraft go together, or the draft would
  // still count as narrowed to a year chosen for the former bill.
  const { medicalClaim, moreAnswers, planYear, planYearOfDraft, receipt } = steps;
  // A new step whose answer depends on the bill belongs in this list, or its old value outlives
  // the bill.
  for (const step of [medicalClaim, moreAnswers, planYear, planYearOfDraft, receipt]) step.empty(form);
}

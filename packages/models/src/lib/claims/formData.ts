/*
 * Describes the questionnaires of the claim forms, stored once for each language, and the choice
 * of a form type.
 */
import { z } from 'zod';

import { LanguageSchema } from '../common/language';
import { QuestionnaireSchema } from '../common/questions';

export enum FormType {
  Accident = 'ACCIDENT',
  AI = 'AI',
  Care = 'CARE',
  Critical = 'CRITICAL',
  HealthScreening = 'HEALTH_SCREENING',
  Indemnity = 'INDEMNITY',
  Manual = 'MANUAL',
  OtherHospital = 'OTHER_HOSPITAL',
  Pregnancy = 'PREGNANCY',
}

export const FormTypeSelectionSchema = z.object({ formType: z.enum(FormType) });

/**
 * Ties one questionnaire to one language. Nothing here stops two entries from having the same
 * language, so a lookup must settle which one wins.
 */
export const LocalizedFormDataSchema = z.object({
  locale: LanguageSchema.describe('Locale identifier (e.g., "en", "es")'),
  content: QuestionnaireSchema.describe('Questionnaire content for this locale'),
});

/** A form as the back end keeps it. A member is asked in one of its languages. */
export const QuestionnaireFormDataSchema = z.object({
  data: z.array(LocalizedFormDataSchema).describe('Array of locale-specific form data'),
});
/**
 * The list may be empty, so finding a form in the member's language can fail.
 */
export type QuestionnaireFormData = z.infer<typeof QuestionnaireFormDataSchema>;

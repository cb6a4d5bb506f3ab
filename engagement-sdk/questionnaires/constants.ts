/*
 * Fixed keys and validation patterns shared by the questionnaires.
 */
import { ValidationType } from './records';

export const conceptCode = 'conceptCode';
export const QUESTIONNAIRE_STRAPI_CONTENT_KEY = 'CLINICAL_QUESTIONNAIRE';
export const QUESTIONNAIRE_IMAGE_FORMAT = '_mobile.png';

/**
 * The patterns are strings, to be compiled by whoever uses them. INTEGER also matches an empty
 * answer; ZIP takes five digits, or five, a hyphen and four.
 */
export const DIGITAL_QUESTIONNAIRE_VALIDATION_REGEX_EXPRESSION: Readonly<Partial<Record<string, string>>> = {
  [ValidationType.EMAIL]: String.raw`^([\w-]+(?:\.[\w-]+)*)@((?:[\w-]+\.)*\w[\w-]{0,66})\.([a-zA-Z]{2,63}(?:\.[a-zA-Z]{2})?)$`,
  [ValidationType.INTEGER]: '^[0-9]*$',
  [ValidationType.PHONE]: String.raw`^\d{3}-\d{3}-\d{4}$`,
  [ValidationType.SPECIAL_CHARACTER]: '^[A-Za-z0-9 -]+$',
  [ValidationType.ZIP]: String.raw`^\d{5}$|^\d{5}-\d{4}$`,
};

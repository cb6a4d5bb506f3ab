export {
  ALTERNATE_TEXT_URL,
  getConceptCode,
  getItemControl,
  getItemControlCoding,
  getOptionLabel,
  getPlanCode,
  ITEM_CONTROL_SYSTEM,
} from './codes';
export {
  evaluateFhirPathExpression,
  fhirPath,
  getFhirAnswerModelForQuestion,
  getFhirPathExpression,
  getLinkIdsFromFhirPathExpression,
} from './expressions';
export type * from './types';

export interface Coding {
  code?: string;
  display?: string;
  system?: string;
}

export interface FhirExtension {
  extension?: FhirExtension[];
  url?: string;
  valueCodeableConcept?: { coding?: Coding[] };
  valueCoding?: Coding;
  valueExpression?: { expression?: string; language?: string };
  valueString?: string;
}

export interface AnswerOption {
  /** The child item that this option reveals. */
  additionalText?: { linkId: string };
  extension?: FhirExtension[];
  valueCoding?: Coding;
}

/** What the app reads of an item of a FHIR R4 questionnaire. */
export interface QuestionnaireItem {
  answerOption?: AnswerOption[];
  code?: { code?: string }[];
  extension?: FhirExtension[];
  item?: QuestionnaireItem[];
  linkId: string;
  required?: boolean;
  text?: string;
  type: string;
}

import { settings } from '@platform/settings';

import type { Language } from '../models/language';
import type { AnswerOption, QuestionnaireItem } from './types';

const FHIR = 'http://hl7.org/fhir';

export const ITEM_CONTROL_SYSTEM = `${FHIR}/questionnaire-item-control`;
export const ALTERNATE_TEXT_URL = `${FHIR}/CustomExtension/alternateTextSupport`;

/** The control that an item's concepts name, such as "radio-button". */
export function getItemControl({ extension = [] }: Pick<QuestionnaireItem, 'extension'>): string | undefined {
  for (const { valueCodeableConcept } of extension) {
    const control = valueCodeableConcept?.coding?.find(({ system }) => system === ITEM_CONTROL_SYSTEM);
    if (control) return control.code || undefined;
  }
  return undefined;
}

/** The same from the extensions that hold a bare coding, as a booking questionnaire may. */
export function getItemControlCoding({ extension = [] }: Pick<QuestionnaireItem, 'extension'>): string | undefined {
  const coding = extension.find(({ valueCoding }) => valueCoding?.system === ITEM_CONTROL_SYSTEM)?.valueCoding;
  return coding?.code || undefined;
}

/** The plan's own code for an option, which need not be the code of its `valueCoding`. */
export function getPlanCode({ extension = [] }: AnswerOption): string | undefined {
  const codings = extension.map(({ valueCodeableConcept }) => valueCodeableConcept?.coding?.[0]);
  return codings.find((coding) => coding?.system === settings.answerCodingSystem)?.code;
}

/** An option's code from its first concept, whatever the system. */
export function getConceptCode(option: AnswerOption | undefined): string | undefined {
  const concept = option?.extension?.find(({ valueCodeableConcept }) => valueCodeableConcept)?.valueCodeableConcept;
  return concept?.coding?.find((coding) => 'code' in coding)?.code;
}

export function getOptionLabel({ extension = [], valueCoding }: AnswerOption, language: Language): string {
  const alternate = extension
    .find(({ url }) => url === ALTERNATE_TEXT_URL)
    ?.extension?.find(({ url }) => url === 'alternateText1')?.valueString;
  return (language === 'ES' && alternate) || (valueCoding?.display ?? 'MISSING LABEL');
}

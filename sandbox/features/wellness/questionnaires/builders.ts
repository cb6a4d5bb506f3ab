import { ALTERNATE_TEXT_URL, ITEM_CONTROL_SYSTEM } from '@core/fhir';
import { settings } from '@platform/settings';
import type { QuestionnaireItemDTO } from '@sdks/myhealthdashboard/services/questionnaires/wire';

import type { Call } from '../../../backend/Call';

type Words = readonly [english: string, spanish: string];

/** An answer's code and label. With a question, choosing it asks for a text as well. */
type Option = readonly [code: string, ...Words, question?: Words];

interface Extras {
  optional?: boolean;
  /** The option of another question that brings this one up. */
  when?: readonly [linkId: string, code: string];
}

type Build = (say: Call['say']) => QuestionnaireItemDTO;

const concept = (code: string, system: string) => ({ valueCodeableConcept: { coding: [{ code, system }] } });

const condition = ({ when }: Extras) =>
  when
    ? [
        {
          valueExpression: {
            expression: `%resource.item.where(linkId = '${when[0]}').answer.value.code = '${when[1]}'`,
            language: 'text/fhirpath',
          },
        },
      ]
    : [];

function optionOf([code, display, spanish, reveals]: Option, linkId: string) {
  const alternate = { extension: [{ url: 'alternateText1', valueString: spanish }], url: ALTERNATE_TEXT_URL };
  return {
    extension: [concept(code, settings.answerCodingSystem), alternate],
    valueCoding: { code: `${linkId}-${code}`, display },
    ...(reveals && { additionalText: { linkId: `${linkId}-${code}-text` } }),
  };
}

const choice =
  (control: string) =>
  (linkId: string, text: Words, options: Option[], extras: Extras = {}): Build =>
  (say) => ({
    answerOption: options.map((option) => optionOf(option, linkId)),
    code: [{ code: linkId.toUpperCase() }],
    extension: [concept(control, ITEM_CONTROL_SYSTEM), ...condition(extras)],
    item: options.flatMap(([code, , , reveals]) =>
      reveals ? [{ linkId: `${linkId}-${code}-text`, text: say(...reveals), type: 'text' }] : [],
    ),
    linkId,
    required: !extras.optional,
    text: say(...text),
    type: 'choice',
  });

export const pickOne = choice('radio-button');
export const pickFromList = choice('drop-down');
export const pickAny = choice('check-box');

export const ask =
  (type: 'date' | 'decimal' | 'string' | 'text', linkId: string, text: Words, extras: Extras = {}): Build =>
  (say) => ({
    code: [{ code: linkId.toUpperCase() }],
    extension: condition(extras),
    linkId,
    required: !extras.optional,
    text: say(...text),
    type,
  });

export const group =
  (linkId: string, text: Words, items: Build[], extras: Extras = {}): Build =>
  (say) => ({
    extension: condition(extras),
    item: items.map((build) => build(say)),
    linkId,
    text: say(...text),
    type: 'group',
  });

export const YES_NO = [
  ['Y', 'Yes', 'Sí'],
  ['N', 'No', 'No'],
] as const satisfies Option[];

export type { Build, Words };

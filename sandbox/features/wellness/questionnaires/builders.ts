import { ALTERNATE_TEXT_URL, ITEM_CONTROL_SYSTEM } from '@core/fhir';
import { settings } from '@platform/settings';
import type {
  GroupOrientation,
  TeachingTopicOrientation,
  ValidationType,
} from '@sdks/engagement/questionnaires/records';
import type { QuestionnaireItemDTO } from '@sdks/myhealthdashboard/services/questionnaires/wire';

import type { Call } from '../../../backend/Call';

type Words = readonly [english: string, spanish: string];

/** An answer's code and label. With a question, choosing it asks for a text as well. */
type Option = readonly [code: string, ...Words, question?: Words];

interface Extras {
  /** What the empty field shows. */
  hint?: Words;
  maxLength?: number;
  optional?: boolean;
  /** A note above the question or below it. */
  topic?: readonly [...Words, place: TeachingTopicOrientation];
  validation?: ValidationType;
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
            expression: `%resource.item.where(linkId = '${when[0]}').answer.value.code contains '${when[1]}'`,
            language: 'text/fhirpath',
          },
        },
      ]
    : [];

const details = ({ hint, maxLength, topic, validation }: Extras, say: Call['say']) => ({
  ...(hint && { placeHolder: say(...hint) }),
  ...(maxLength && { maxLength }),
  ...(topic && { teachingTopic: { text: say(topic[0], topic[1]), orientation: topic[2] } }),
  ...(validation && { validationType: validation }),
});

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
  (linkId: string, text: Words, options: readonly Option[], extras: Extras = {}): Build =>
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
    ...details(extras, say),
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
    ...details(extras, say),
  });

interface GroupExtras {
  /** A category's picture. */
  imageUrl?: string;
  /** The group counts as one question. */
  orientation?: GroupOrientation;
}

export const group =
  (linkId: string, text: Words, items: Build[], extras: GroupExtras = {}): Build =>
  (say) => ({
    ...extras,
    code: [{ code: linkId.toUpperCase() }],
    item: items.map((build) => build(say)),
    linkId,
    text: say(...text),
    type: 'group',
  });

/** What is said before the questions, or after them. */
export const note =
  (place: 'closingText' | 'introText', linkId: string, text: Words): Build =>
  (say) => ({ [place]: say(...text), linkId, text: say(...text), type: 'display' });

export const YES_NO = [
  ['Y', 'Yes', 'Sí'],
  ['N', 'No', 'No'],
] as const satisfies Option[];

export type { Build, Words };

/*
 * Stores what a person tells about themselves and draws the questions as select fields. QUESTIONS
 * drives all three exported functions, so a question added there is shown, saved and required
 * without further changes.
 */
import { html } from 'hono/html';

import type { Person } from '../../members';
import { rememberFor } from '../../state';
import type { Text } from '../claims/visits';
import type { Markup } from './cards';
import type { Say } from './language';

/**
 * Offered after the answers of each question and stored like them, so hasToldAll counts it as an
 * answer.
 */
const NO_ANSWER: Text = ['I’d rather not say', 'Prefiero no decirlo'];

/** What members may tell about themselves. */
const QUESTIONS: [field: string, label: Text, answers: Text[]][] = [
  [
    'language',
    ['Language', 'Idioma'],
    [
      ['English', 'Inglés'],
      ['Spanish', 'Español'],
      ['Chinese', 'Chino'],
      ['Vietnamese', 'Vietnamita'],
      ['Another', 'Otro'],
    ],
  ],
  [
    'ethnicity',
    ['Ethnicity', 'Origen étnico'],
    [
      ['Hispanic or Latino', 'Hispano o latino'],
      ['Not Hispanic or Latino', 'No hispano ni latino'],
    ],
  ],
  [
    'race',
    ['Race', 'Raza'],
    [
      ['Asian', 'Asiática'],
      ['Black or African American', 'Negra o afroamericana'],
      ['White', 'Blanca'],
      ['Another', 'Otra'],
    ],
  ],
  [
    'disability',
    ['Disability', 'Discapacidad'],
    [
      ['None', 'Ninguna'],
      ['Hearing', 'Auditiva'],
      ['Vision', 'Visual'],
      ['Mobility', 'De movilidad'],
      ['Another', 'Otra'],
    ],
  ],
];

const answersOf = rememberFor((_person: Person) => new Map<string, string>());

/**
 * The blank first option sends a falsy value, so a question left on it still counts as open.
 */
export const hasToldAll = (person: Person) => QUESTIONS.every(([field]) => answersOf(person).get(field));

/**
 * Goes by the known fields and not by what was sent, so unknown fields are ignored. A field that
 * is absent or no text keeps its earlier answer.
 */
export function saveAnswers(person: Person, sent: Record<string, unknown>): void {
  for (const [field] of QUESTIONS) if (typeof sent[field] === 'string') answersOf(person).set(field, sent[field]);
}

export const questionsAbout = (person: Person, say: Say): Markup[] =>
  QUESTIONS.map(([field, label, answers]) => {
    const chosen = answersOf(person).get(field);
    // The value is the English text in both languages: whoever picks 'Español' stores 'Spanish',
    // which stays selected when the app's language changes.
    return html`<label
      >${say(...label)}<select name="${field}">
        <option value=""></option>
        ${[...answers, NO_ANSWER].map(
          (answer) =>
            html`<option value="${answer[0]}" ${chosen === answer[0] ? 'selected' : ''}>${say(...answer)}</option>`,
        )}
      </select></label
    >`;
  });

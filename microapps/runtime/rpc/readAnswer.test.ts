/*
 * Shows which flaws readAnswer mends, which it cuts out and which make it refuse the whole answer.
 * Most cases share one schema, in which an item needs only its id, so the expected items show how
 * much was cut around a flaw.
 */
import { z } from 'zod';

import { readAnswer } from './readAnswer';

enum Kind {
  A = 'A',
  B = 'B',
}

const kind = z.enum(Kind);
/**
 * Both stay and place are optional but need a field of their own. An unknown kind in place
 * therefore costs the whole place, while the item around it stays.
 */
const schema = z.object({
  items: z.array(
    z.object({
      id: z.number(),
      kind: kind.optional(),
      day: z.iso.date().optional(),
      stay: z.object({ start: z.iso.date() }).optional(),
      codes: z.array(z.union([z.object({ type: z.literal('A') }), z.object({ type: z.literal('B') })])).optional(),
      place: z.object({ kind, name: z.string() }).optional(),
    }),
  ),
});

test.each<[string, object[], object[]]>([
  [
    'an optional code',
    [
      { id: 1, kind: 'C' },
      { id: 2, kind: 'B' },
    ],
    [{ id: 1 }, { id: 2, kind: 'B' }],
  ],
  [
    'entries of a list',
    [{ id: 1, codes: [{ type: 'C' }, { type: 'B' }, { type: 'D' }] }],
    [{ id: 1, codes: [{ type: 'B' }] }],
  ],
  ['the record that needs the code', [{ id: 1, place: { kind: 'C', name: 'Reno' } }], [{ id: 1 }]],
])('of new codes only %s are left out', (_name, items, expected) => {
  expect(readAnswer(schema, { items }).data).toEqual({ items: expected });
});

test('a null stands for no value, and so does an empty date', () => {
  expect(readAnswer(schema, { items: [{ id: 1, kind: null, place: null }] }).data).toEqual({ items: [{ id: 1 }] });
  // No date can be read from an empty text, so the field is cut, which works because day itself is
  // optional.
  expect(readAnswer(schema, { items: [{ id: 1, day: '' }] }).data).toEqual({ items: [{ id: 1 }] });
});

test('a list that is missing is empty, and a null in one is no entry', () => {
  const family = z.object({ given: z.array(z.string()).default([]), kinds: z.array(kind).default([]) });
  expect(readAnswer(family, { given: null }).data).toEqual({ given: [], kinds: [] });
  // The unknown 'C' costs only its own entry: an entry counts as optional, and is a smaller part
  // than the list with its default.
  const answer = { given: ['Maria', null], kinds: ['A', 'C'] };
  expect(readAnswer(family, answer).data).toEqual({ given: ['Maria'], kinds: ['A'] });
});

test('a day may have a time behind it, and an amount may be a text', () => {
  // The first ten characters are the day. The required start is mended in place, so stay need not
  // be cut.
  const item = { id: '$1,234.50', day: '2026-03-05T00:00:00Z', stay: { start: '2026-03-05 08:00' } };
  expect(readAnswer(schema, { items: [item] }).data).toEqual({
    items: [{ id: 1234.5, day: '2026-03-05', stay: { start: '2026-03-05' } }],
  });
});

test('a text that the configuration leaves out stays so, but it can do without any', () => {
  const content = { columns: { coinsurance: null, service: 'Service' } };
  const configuration = z.object({ content: z.record(z.string(), z.unknown()).default({}) });
  // A null inside content survives, but a content that is null as a whole is dropped, and the
  // default takes its place.
  expect(readAnswer(configuration, { content }).data).toEqual({ content });
  expect(readAnswer(configuration, { content: null }).data).toEqual({ content: {} });
});

// An unknown code may take its surroundings with it, but an empty date may cost only itself, so a
// required start is refused although stay is optional. A code that is absent is no new code. In
// the last case the wrong id alone decides, since each issue has to be one the answer can do
// without.
test.each<[string, object]>([
  ['a wrong type', { id: 'one' }],
  ['a missing code', { id: 1, place: { name: 'Reno' } }],
  ['an empty date that a record needs', { id: 1, stay: { start: '' } }],
  ['a new code beside a wrong type', { id: 'one', kind: 'C' }],
])('%s is refused', (_name, item) => expect(readAnswer(schema, { items: [item] }).success).toBe(false));

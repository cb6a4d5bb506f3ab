import { z } from 'zod';

import { readAnswer } from './readAnswer';

enum Kind {
  A = 'A',
  B = 'B',
}

const kind = z.enum(Kind);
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
  expect(readAnswer(schema, { items: [{ id: 1, day: '' }] }).data).toEqual({ items: [{ id: 1 }] });
});

test.each<[string, object]>([
  ['a wrong type', { id: '1' }],
  ['a missing code', { id: 1, place: { name: 'Reno' } }],
  ['an empty date that a record needs', { id: 1, stay: { start: '' } }],
  ['a new code beside a wrong type', { id: '1', kind: 'C' }],
])('%s is refused', (_name, item) => expect(readAnswer(schema, { items: [item] }).success).toBe(false));

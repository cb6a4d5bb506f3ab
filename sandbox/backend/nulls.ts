import { isPlainObject } from '@core/utils';

import { remember } from '../state';

/** The fields that an answer can have, each with those of the records in it. */
interface Shape {
  [field: string]: Shape;
}

/** Whether a field without a value is sent as `null`, as most back ends do, in place of being left out. */
export const nulls = remember(() => ({ areSent: false }));

/** Learned from every answer so far. Outlives a reset, after which the same answers can come with their nulls. */
const learned: Shape = {};

function learn(answer: unknown, shape: Shape): Shape {
  if (Array.isArray(answer)) for (const item of answer) learn(item, shape);
  else if (isPlainObject(answer)) {
    for (const [field, value] of Object.entries(answer)) learn(value, (shape[field] ??= {}));
  }
  return shape;
}

function readSelection(tokens: string[]): Shape {
  const shape: Shape = {};
  let latest = shape;
  for (let token = tokens.shift(); token && token !== '}'; token = tokens.shift()) {
    if (token === '{') Object.assign(latest, readSelection(tokens));
    else latest = shape[token] = {};
  }
  return shape;
}

/** What a GraphQL document selects. A field with an alias is answered under that. */
function selectionOf(document: string): Shape {
  const fields = document
    .replace(/"(\\.|[^"\\])*"/g, '')
    .replace(/\([^()]*\)/g, '')
    .replace(/:\s*\w+/g, '');
  return readSelection(fields.slice(fields.indexOf('{') + 1).match(/[{}]|\w+/g) ?? []);
}

function fill(answer: unknown, shape: Shape, spared: readonly string[]): unknown {
  if (Array.isArray(answer)) return answer.map((item) => fill(item, shape, spared));
  if (!isPlainObject(answer)) return answer;
  const absent = Object.keys(shape).filter((field) => !(field in answer) && !spared.includes(field));
  const filled = Object.entries(answer).map(([field, value]) => [field, fill(value, shape[field] ?? {}, spared)]);
  return Object.fromEntries([...filled, ...absent.map((field) => [field, null])]);
}

/**
 * Adds a `null` for what the answer leaves out: in GraphQL what the document selects, elsewhere what another record at
 * the same place has had. In the `spared` fields a `null` would say something.
 */
export function withNulls(
  answer: unknown,
  { document, operation, spared = [] }: { document?: string; operation: string; spared?: readonly string[] },
): unknown {
  const plain: unknown = JSON.parse(JSON.stringify(answer));
  const shape = document ? { data: selectionOf(document) } : learn(plain, (learned[operation] ??= {}));
  return nulls().areSent ? fill(plain, shape, spared) : plain;
}

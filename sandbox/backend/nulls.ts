import { isPlainObject } from '@core/utils';

/** The fields that an answer can have, each with those of the records in it. */
export interface Shape {
  [field: string]: Shape;
}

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

/** In GraphQL what the document selects, elsewhere what another record at the same place has had. */
export const learnShape = (answer: unknown, operation: string, document?: string): Shape =>
  document ? { data: selectionOf(document) } : learn(answer, (learned[operation] ??= {}));

/** Lists without which an answer is a failure. Back ends send these also when they are empty. */
const REQUIRED_LISTS = [
  'appointments',
  'clinicalPrograms',
  'cptCodes',
  'entries',
  'labs',
  'onsiteClinics',
  'thirdPartyPrograms',
  'timeslots',
];

/** Sends `null` for what the answer leaves out and for an empty list, and one among the entries of any other. */
export function withNulls(answer: unknown, shape: Shape, spared: readonly string[]): unknown {
  if (Array.isArray(answer)) {
    const items = answer.map((item) => withNulls(item, shape, spared));
    return items.length > 1 ? [items[0], null, ...items.slice(1)] : items;
  }
  if (!isPlainObject(answer)) return answer;
  const absent = Object.keys(shape).filter((field) => !(field in answer) && !spared.includes(field));
  const filled = Object.entries(answer).map(([field, value]) => {
    if (spared.includes(field)) return [field, value];
    const isEmpty = Array.isArray(value) && value.length === 0 && !REQUIRED_LISTS.includes(field);
    return [field, isEmpty ? null : withNulls(value, shape[field] ?? {}, spared)];
  });
  return Object.fromEntries([...filled, ...absent.map((field) => [field, null])]);
}

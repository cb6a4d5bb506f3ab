import { z } from 'zod';

import { readAmount } from '@core/format';
import { isPlainObject, omitDeepNull } from '@core/utils';

type Path = readonly PropertyKey[];

/** Whether a schema objects to nothing but a value that it does not list. */
const isUnlisted = (issue: z.core.$ZodIssue): boolean =>
  issue.code === 'invalid_value' ||
  (issue.code === 'invalid_union' && issue.errors.some((branch) => branch.length > 0 && branch.every(isUnlisted)));

const valueAt = (answer: unknown, path: Path) => path.reduce((value, key) => Object(value[key]), Object(answer));
const isMissing = (answer: unknown, path: Path) => valueAt(answer, path.slice(0, -1))[path.at(-1) ?? ''] === undefined;

function getChild(schema: z.core.$ZodType, key: PropertyKey): z.core.$ZodType | undefined {
  if (schema instanceof z.ZodOptional || schema instanceof z.ZodDefault) return getChild(schema.unwrap(), key);
  // An entry can always be missing from a list.
  if (schema instanceof z.ZodArray) return z.optional(schema.element);
  return schema instanceof z.ZodObject ? schema.shape[String(key)] : undefined;
}

/** The smallest part around a path that an answer can do without. */
function findOptionalPart(schema: z.core.$ZodType, path: Path): Path {
  let part: Path = [];
  let at: z.core.$ZodType | undefined = schema;
  for (const [depth, key] of path.entries()) {
    at = at && getChild(at, key);
    if (at instanceof z.ZodOptional || at instanceof z.ZodDefault) part = path.slice(0, depth + 1);
  }
  return part;
}

/** What a field with an issue means, where some back ends write it otherwise than its schema has it. */
function readOtherwise(issue: z.core.$ZodIssue, value: unknown): unknown {
  if (typeof value !== 'string') return undefined;
  if (issue.code === 'invalid_format' && issue.format === 'date') return value.slice(0, 10) || undefined;
  return issue.code === 'invalid_type' && issue.expected === 'number' ? readAmount(value) : undefined;
}

/** Parses an answer, and once more where a day has a time behind it or an amount is a text. Changes the answer. */
function parse(schema: z.ZodType, answer: unknown) {
  const strict = schema.safeParse(answer);
  const rewritten = (strict.error?.issues ?? []).filter((issue) => {
    const parent = valueAt(answer, issue.path.slice(0, -1));
    const key = issue.path.at(-1) ?? '';
    const value = readOtherwise(issue, parent[key]);
    return value !== undefined && value !== parent[key] && Reflect.set(parent, key, value);
  });
  return rewritten.length > 0 ? schema.safeParse(answer) : strict;
}

function without(value: unknown, parts: readonly Path[]): unknown {
  if (parts.length === 0 || !(Array.isArray(value) || isPlainObject(value))) return value;
  const kept = Object.entries(value).flatMap(([key, child]) => {
    const inside = parts.filter(([first]) => String(first) === key).map(([, ...rest]) => rest);
    return inside.some((rest) => rest.length === 0) ? [] : [[key, without(child, inside)] as const];
  });
  return Array.isArray(value) ? kept.map(([, child]) => child) : Object.fromEntries(kept);
}

/** The texts of the remote configuration, where a null in place of a label leaves out what it is for. */
const TEXTS = ['content'];

/**
 * An answer by its schema, where a field that is `null` counts as left out. Back ends have new codes before the apps on
 * the phones know them. Such a code is left out with the smallest part that cannot do without it, so that it never
 * costs a member the whole answer. Nor does an empty text in place of a date, where the answer needs none.
 */
export function readAnswer(schema: z.ZodType, given: unknown) {
  const hasNoTexts = isPlainObject(given) && given.content === null;
  const answer = omitDeepNull(given, hasNoTexts ? [] : TEXTS);
  const strict = parse(schema, answer);
  const issues = strict.error?.issues ?? [];
  const canDoWithout = (issue: z.core.$ZodIssue) =>
    issue.code === 'invalid_format'
      ? findOptionalPart(schema, issue.path).length === issue.path.length
      : isUnlisted(issue) && !isMissing(answer, issue.path);
  if (!issues.every(canDoWithout)) return strict;
  const parts = issues.map(({ path }) => findOptionalPart(schema, path));
  return parts.length === 0 ? strict : schema.safeParse(without(answer, parts));
}

import { z } from 'zod';

import { isPlainObject, omitDeepNull } from '@core/utils';

type Path = readonly PropertyKey[];

/** Whether a schema objects to nothing but a value that it does not list. */
const isUnlisted = (issue: z.core.$ZodIssue): boolean =>
  issue.code === 'invalid_value' ||
  (issue.code === 'invalid_union' && issue.errors.some((branch) => branch.length > 0 && branch.every(isUnlisted)));

const isMissing = (answer: unknown, path: Path) =>
  path.reduce<unknown>((value, key) => Object(value)[key], answer) === undefined;

function getChild(schema: z.core.$ZodType, key: PropertyKey): z.core.$ZodType | undefined {
  if (schema instanceof z.ZodOptional) return getChild(schema.unwrap(), key);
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
    if (at instanceof z.ZodOptional) part = path.slice(0, depth + 1);
  }
  return part;
}

function without(value: unknown, parts: readonly Path[]): unknown {
  if (parts.length === 0 || !(Array.isArray(value) || isPlainObject(value))) return value;
  const kept = Object.entries(value).flatMap(([key, child]) => {
    const inside = parts.filter(([first]) => String(first) === key).map(([, ...rest]) => rest);
    return inside.some((rest) => rest.length === 0) ? [] : [[key, without(child, inside)] as const];
  });
  return Array.isArray(value) ? kept.map(([, child]) => child) : Object.fromEntries(kept);
}

/**
 * An answer by its schema, where a field that is `null` counts as left out. Back ends have new codes before the apps on
 * the phones know them. Such a code is left out with the smallest part that cannot do without it, so that it never
 * costs a member the whole answer. Nor does an empty text in place of a date, where the answer needs none.
 */
export function readAnswer(schema: z.ZodType, given: unknown) {
  const answer = omitDeepNull(given);
  const strict = schema.safeParse(answer);
  const issues = strict.error?.issues ?? [];
  const canDoWithout = (issue: z.core.$ZodIssue) =>
    issue.code === 'invalid_format'
      ? findOptionalPart(schema, issue.path).length === issue.path.length
      : isUnlisted(issue) && !isMissing(answer, issue.path);
  if (!issues.every(canDoWithout)) return strict;
  const parts = issues.map(({ path }) => findOptionalPart(schema, path));
  return parts.length === 0 ? strict : schema.safeParse(without(answer, parts));
}

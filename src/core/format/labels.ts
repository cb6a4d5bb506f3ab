import { cloneElement, isValidElement, type ReactNode } from 'react';

import { mapValues } from '../utils/records';

const PLACEHOLDER = /(\$\{\w*\})/;

function fill<T>(template: string, values: Readonly<Record<string, T>>): (string | NonNullable<T>)[] {
  return template
    .split(PLACEHOLDER)
    .map((piece) => {
      const name = piece.slice(2, -1);
      return PLACEHOLDER.test(piece) && Object.hasOwn(values, name) ? values[name] : piece;
    })
    .filter((piece): piece is string | NonNullable<T> => piece != null && piece !== '');
}

/** Fills `${name}` placeholders. One without a field in `values` stays; one whose field is absent is removed. */
export function formatLabel(
  template: string,
  values: Readonly<Record<string, string | number | null | undefined>>,
): string {
  return fill(template, values).join('');
}

/** `formatLabel` for a text that is drawn as markdown, which a value from outside must not have a say in. */
export function formatMarkdown(...[template, values]: Parameters<typeof formatLabel>): string {
  const escape = (text: string) => text.replace(/[!-/:-@[-`{-~]/g, String.raw`\$&`);
  return formatLabel(
    template,
    mapValues(values, (value) => (typeof value === 'string' ? escape(value) : value)),
  );
}

/** `formatLabel` whose values may be elements; gives the children for a text. */
export function formatLabelJsx(template: string, values: Readonly<Record<string, ReactNode>>): ReactNode[] {
  return fill(template, values).map((piece, index) =>
    isValidElement(piece) ? cloneElement(piece, { key: index }) : piece,
  );
}

export function pluralize(count: number, singular: string, plural: string, zero: string = plural): string {
  if (count === 0) return zero;
  return count === 1 ? singular : plural;
}

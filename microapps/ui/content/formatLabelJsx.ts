import { cloneElement, isValidElement, type ReactNode } from 'react';

const PLACEHOLDER = /(\$\{\w+\})/;

/** Fills `${name}` placeholders with texts or elements, as the children of one text. One without a value stays. */
export function formatLabelJsx(template: string, values: Readonly<Record<string, ReactNode>>): ReactNode[] {
  const counts = new Map<string, number>();
  return template.split(PLACEHOLDER).map((piece) => {
    if (!PLACEHOLDER.test(piece)) return piece;
    const name = piece.slice(2, -1);
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    const value = values[name];
    if (isValidElement(value)) return cloneElement(value, { key: `${name}-${count}` });
    return value === undefined ? piece : value;
  });
}

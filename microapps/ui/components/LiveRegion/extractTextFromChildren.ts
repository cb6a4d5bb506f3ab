import { Children, isValidElement, type ReactNode } from 'react';

/** The plain text of a tree of children, as far as it is written in them. */
export function extractTextFromChildren(children: ReactNode): string {
  return Children.toArray(children)
    .map((child) => {
      if (typeof child === 'string' || typeof child === 'number') return String(child);
      if (!isValidElement<{ children?: ReactNode; label?: unknown }>(child)) return '';
      // A link or a button has its text as its label.
      const { children: inner, label } = child.props;
      return typeof label === 'string' ? label : extractTextFromChildren(inner);
    })
    .filter(Boolean)
    .join(' ')
    .trim();
}

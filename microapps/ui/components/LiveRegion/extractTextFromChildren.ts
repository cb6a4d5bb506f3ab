import { Children, isValidElement, type ReactNode } from 'react';

import { hasProp } from '@core/utils';

/** The plain text of a tree of children, as far as it is written in them. */
export function extractTextFromChildren(children: ReactNode): string {
  return Children.toArray(children)
    .map((child) => {
      if (typeof child === 'string' || typeof child === 'number') return String(child);
      return isValidElement<{ children?: ReactNode }>(child) && hasProp(child.props, 'children')
        ? extractTextFromChildren(child.props.children)
        : '';
    })
    .filter(Boolean)
    .join(' ')
    .trim();
}

import { Children, isValidElement, type ReactNode } from 'react';

function pieces(node: ReactNode): string[] {
  return Children.toArray(node).flatMap((child) => {
    if (typeof child === 'string' || typeof child === 'number') return String(child);
    if (!isValidElement<{ accessibilityLabel?: string; children?: ReactNode; label?: ReactNode }>(child)) return [];
    const { accessibilityLabel, children, label } = child.props;
    return [' ', ...pieces(accessibilityLabel ?? children ?? label), ' '];
  });
}

/** The words of a label that may be an element. Empty where they are hidden inside a component. */
export const textOf = (node: ReactNode) => pieces(node).join('').replace(/\s+/g, ' ').trim();

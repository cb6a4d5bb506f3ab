import { Text, type TextProps } from './Text';

/** Draws a string or number as text, an element unchanged, and nothing for an empty string. */
export function TextOrElement({ children, ...props }: TextProps) {
  if (children === '') return null;
  return typeof children === 'string' || typeof children === 'number' ? <Text {...props}>{children}</Text> : children;
}

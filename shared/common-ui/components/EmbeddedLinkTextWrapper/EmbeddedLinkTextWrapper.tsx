import { Text, type TextProps } from '../Text/Text';

export interface EmbeddedLinkTextWrapperProps extends Omit<TextProps, 'onPress'> {
  /** The handler of the inline link. */
  onPress?: () => void;
}

const ACTIVATE = [{ name: 'activate' }];

/** A paragraph with an inline link. A screen reader takes it as one element, so activating it follows the link. */
export function EmbeddedLinkTextWrapper({ onPress, ...props }: EmbeddedLinkTextWrapperProps) {
  return <Text accessible accessibilityActions={ACTIVATE} onAccessibilityAction={() => onPress?.()} {...props} />;
}

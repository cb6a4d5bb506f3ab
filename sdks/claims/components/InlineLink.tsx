/*
 * Draws the label as text, so it can flow with the sentence around it, while the role announces a
 * link.
 */
import { Text } from '@ui';

import { useClaimsContextOnly } from '../ClaimsContext';

/** A link inside a paragraph. */
export function InlineLink({ label, ...props }: { label: string; onPress: () => void; testID?: string }) {
  const { styles } = useClaimsContextOnly();
  return (
    <Text {...props} role="link" style={styles.inlineLink.text}>
      {label}
    </Text>
  );
}

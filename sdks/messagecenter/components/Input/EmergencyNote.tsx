import { Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

/** Nobody reads a message at once. */
export function EmergencyNote() {
  const { content, styles } = useMessageCenterContextOnly();
  return (
    <Text caption style={styles.compose.emergency}>
      {content.compose.emergency}
    </Text>
  );
}

import type { ComponentProps } from 'react';

import { Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

/** Nobody reads a message at once, so this stands before whatever is written. */
export function EmergencyNote({ ref }: Pick<ComponentProps<typeof Text>, 'ref'>) {
  const { content, styles } = useMessageCenterContextOnly();
  return (
    <Text ref={ref} caption style={styles.compose.emergency}>
      {content.compose.emergency}
    </Text>
  );
}

import { View } from 'react-native';

import { LoadingIndicator } from '@ui';

import { useScopedMessageCenterContext } from '../MessageCenterContext';

/** Covers a form while it is being sent. */
export function SendingOverlay() {
  const { styles } = useScopedMessageCenterContext('page');
  return (
    <View style={styles.overlay}>
      <LoadingIndicator size="large" />
    </View>
  );
}

/*
 * Fills the screen with a spinner and a status text that screen readers announce politely, without
 * cutting off other speech.
 */
import { View } from 'react-native';

import { LoadingIndicator, Text } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';

export function LoginWaiting() {
  const { content, styles } = useAuthContextOnly();
  return (
    <View style={styles.oktaLoginInterstitial.loading}>
      <LoadingIndicator size="large" />
      <Text aria-live="polite" body role="status">
        {content.login.signingIn}
      </Text>
    </View>
  );
}

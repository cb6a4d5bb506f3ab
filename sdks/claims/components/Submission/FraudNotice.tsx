/*
 * Shows the fraud notice in a bordered box, but only where showFraudNotice allows it for the given
 * screen and the enabled features.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { Screen } from '../../contract';
import { showFraudNotice } from '../../utils/firstStep';

export function FraudNotice({ screen }: { screen: Screen }) {
  const { content, features, styles } = useClaimsContextOnly();
  if (!showFraudNotice(screen, features)) return null;
  return (
    <View style={styles.submissionStep.legalDescriptionContainer}>
      <Text caption>{content.fraudNotice}</Text>
    </View>
  );
}

/*
 * Shows a heading and the words for one service line, or nothing at all. describeService chooses
 * the words by the claim's sub type, and when it returns an empty string the heading is dropped
 * along with them.
 */
import { Text } from '@microapps/ui';
import { View } from 'react-native';

import { replacePatientViewOnly } from '../claim/claimRecord';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { LineDescription } from './columns';
import { describeService } from './describeService';

export function ServiceDescription(line: LineDescription) {
  const { content, styles } = useClaimsMicroappContext('serviceDescription');
  const description = describeService(line);
  if (!description) return null;
  return (
    <View style={styles.container}>
      <Text emphasis variant="bodyMedium">
        {content.serviceDescription}
      </Text>
      <Text>{replacePatientViewOnly(description, content.patientViewOnly)}</Text>
    </View>
  );
}

/*
 * Draws the label of one id: the id itself, then its current groups, then any future groups under
 * a caption with the plan name. `planName` shows only when there are future groups, and group
 * names serve as React keys, so a name must not occur twice within one list.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Text } from '@ui';

import type { PcpIdEntry } from '../../navigation/routes';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

/** One id of a doctor, with the groups that they see patients for under it. */
export function PcpIdInfo({ affiliationNames, futureAffiliationNames = [], pcpId, planName }: PcpIdEntry) {
  const { content, styles } = useProviderFinderContextOnly();
  return (
    <View style={styles.pcpSelectPcpId.radioLabelContainer}>
      <Text h5>{formatLabel(content.pcpSelectPcpId.pcpId, { pcpId })}</Text>
      {affiliationNames.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
      {futureAffiliationNames.length > 0 && (
        <Text caption style={styles.pcpSelectPcpId.planName}>
          {planName}
        </Text>
      )}
      {futureAffiliationNames.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </View>
  );
}

/*
 * Shows a family member's name and relationship, followed by the doctor they have now. Without a
 * doctor only the first line appears, and a missing id, address or phone number leaves out just
 * its own part.
 */
import { View } from 'react-native';

import { formatLabel, formatPhoneNumber, getFullName } from '@core/format';
import { Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { PcpMember } from '../../services/types';

/** Someone of the family, with the doctor whom they have now. */
export function MemberPcpInfo({ memberInfo }: { memberInfo: PcpMember }) {
  const { content, styles } = useProviderFinderContext('memberPcpInfo');
  const { pcp, relationshipCode = '' } = memberInfo;
  // A relationship code without a text adds nothing to the name. The text is joined on directly,
  // so any space or bracket between the two has to be part of the content.
  const relationships: Partial<Record<string, string>> = content.relationship;

  return (
    <View style={styles.container}>
      <Text h5 style={styles.capitalize}>
        {getFullName(memberInfo) + (relationships[relationshipCode] ?? '')}
      </Text>
      {pcp && (
        <>
          {pcp.id ? (
            <Text bold bodySmall>
              {formatLabel(content.currentPcp, { currentPcp: pcp.id })}
            </Text>
          ) : null}
          <Text bodySmall>{pcp.providerName}</Text>
          {pcp.address && (
            <>
              <Text bodySmall>{pcp.address.streetAddress1}</Text>
              <Text bodySmall>{`${pcp.address.city} ${pcp.address.state}`}</Text>
              <Text bodySmall>{pcp.address.zipCode}</Text>
            </>
          )}
          {pcp.phone && <Text bodySmall>{formatPhoneNumber(pcp.phone.number, '($1) $2-$3')}</Text>}
        </>
      )}
    </View>
  );
}

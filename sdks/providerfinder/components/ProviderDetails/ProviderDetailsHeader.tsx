/*
 * Draws the top of a provider's details: the name, the first specialty, the county and the status
 * tags, with the general information box below them. Every fact comes from the loaded provider in
 * ProviderDetailsContext, so it has to be rendered inside that context's provider, whose hook
 * throws otherwise.
 */
import { View } from 'react-native';

import { titleCaseFormat } from '@core/format';
import { Row, Tag, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getProviderDetailsType, ProviderDetailsType } from '../../utils/providerDetailsType';
import { useProviderDetailsContext } from './ProviderDetailsContext';
import { ProviderGeneralInfo } from './ProviderGeneralInfo';
import { ProviderName } from './ProviderName';

/** Who the provider is, and how they stand to the member's plan. */
export function ProviderDetailsHeader() {
  const { content, styles, testId } = useProviderFinderContext('providerDetails');
  const { providerDetails } = useProviderDetailsContext();
  const { address, inNetwork, isRegionalProviderIndicator, online, specialty } = providerDetails;
  // Virtual wins over online: a provider that is both gets the virtualOnly tag and not the
  // onlineTag one. The network tag is decided apart from these and can stand beside either.
  const isVirtual = getProviderDetailsType(providerDetails) === ProviderDetailsType.VIRTUAL;

  return (
    <View>
      <View style={styles.detailsHeader}>
        <ProviderName provider={providerDetails} />
        {specialty?.taxonomies?.[0] && <Text style={styles.detailsHeaderText}>{specialty.taxonomies[0].name}</Text>}
        {isRegionalProviderIndicator && address.county ? (
          <Text bodySmall>{`${content.county}: ${titleCaseFormat(address.county)}`}</Text>
        ) : null}
        <Row gap={6} wrap>
          {!inNetwork && <Tag color="pending" label={content.outOfNetwork} testID={testId`outOfNetwork`} />}
          {isVirtual && <Tag color="info" label={content.virtualOnly} />}
          {online && !isVirtual && <Tag color="lightGray" label={content.onlineTag} />}
        </Row>
      </View>
      <ProviderGeneralInfo />
    </View>
  );
}

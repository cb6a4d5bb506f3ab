import { View } from 'react-native';

import { titleCaseFormat } from '@core/format';
import { Icon } from '@core/models';
import { Link, Row, Tag, Text } from '@ui';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getProviderDetailsType, ProviderDetailsType } from '../../utils/providerDetailsType';
import { useProviderDetailsContext } from './ProviderDetailsContext';
import { ProviderGeneralInfo } from './ProviderGeneralInfo';
import { ProviderName } from './ProviderName';
import type { ProviderLocationsInfo } from './useProviderLocationsInfo';

/** Who the provider is, and how they stand to the member's plan. */
export function ProviderDetailsHeader({ locations }: { locations: ProviderLocationsInfo }) {
  const { content, getIconNode, navigation, styles, testId } = useProviderFinderContext('providerDetails');
  const { providerDetails } = useProviderDetailsContext();
  const { address, inNetwork, isRegionalProviderIndicator, online, specialty } = providerDetails;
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
      {locations.hasOtherLocations && (
        <Link
          icon={getIconNode(Icon.MARKER)}
          label={content.viewLocations}
          onPress={() => navigation.push(Screen.PROVIDER_LOCATIONS, { request: locations.request })}
          styles={{ container: styles.viewLocationsLink }}
          testID={testId`viewLocations`}
        />
      )}
    </View>
  );
}

/*
 * Lists the affiliations of one provider for a comparison, as one accordion for each provider type
 * with the names inside. The request goes to `useFetchProviderAffiliations`, which returns them
 * already grouped.
 */
import { View } from 'react-native';

import { titleCaseFormat } from '@core/format';
import { Accordion, LongList, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderAffiliationsRequest } from '../../services/types';
import { useFetchProviderAffiliations } from './useFetchProviderAffiliations';

interface CompareProviderAffiliationsProps {
  affiliationsRequest: ProviderAffiliationsRequest;
  providerName: string;
}

/**
 * The accordion's accessibility label adds `providerName`, since a type alone wouldn't tell whose
 * affiliations it opens. Rows are keyed by id and address together, so one affiliation at two
 * addresses gives two distinct rows.
 */
export function CompareProviderAffiliations({ affiliationsRequest, providerName }: CompareProviderAffiliationsProps) {
  const { content, styles, testId } = useProviderFinderContext('compareProviderAffiliations');
  const { groupedAffiliations } = useFetchProviderAffiliations(affiliationsRequest);
  // With no group at all a short text takes the place of the accordions, so the provider's part of
  // the comparison isn't left blank.
  if (groupedAffiliations.length === 0) return <Text style={styles.notAvailable}>{content.notAvailable}</Text>;

  return (
    <View style={styles.rootContainer}>
      {groupedAffiliations.map(({ affiliations, providerType, providerTypeCode }) => (
        <Accordion
          accessibilityLabel={`${providerType}, ${providerName}`}
          key={providerTypeCode}
          label={providerType}
          singleLine
        >
          <LongList
            items={affiliations}
            keyOf={({ address, id }) => id + address.addressId}
            renderItem={({ address, id, providerName: name }) => (
              <Text bodySmall style={styles.contentText} testID={testId(`affiliation-${id}${address.addressId}`)}>
                {titleCaseFormat(name)}
              </Text>
            )}
          />
        </Accordion>
      ))}
    </View>
  );
}

import { View } from 'react-native';

import { openMailApp } from '@core/device';
import { formatPhoneNumber } from '@core/format';
import { Icon } from '@core/models';
import { Link, PhoneLink, Text } from '@ui';

import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { FactRow } from './FactRow';
import { useProviderContactInfo } from './useProviderContactInfo';

const inLine = { container: { marginBottom: 0 } };

/** Where the provider is, and how to reach them. */
export function ProviderContactInfo({ providerDetails }: { providerDetails: ProviderDetails }) {
  const contact = useProviderContactInfo({ providerDetails });
  const { address, content, coordinates, email, phone, styles, testId, ttyNumber, website } = contact;
  const { afterHoursPhone } = providerDetails.address;

  return (
    <View style={styles.container}>
      {address ? (
        <FactRow icon={Icon.MARKER}>
          <Text testID={testId`address`}>{address}</Text>
          {coordinates && (
            <Link
              label={content.directions}
              onPress={contact.onAddressPress}
              styles={inLine}
              testID={testId`directions`}
            />
          )}
        </FactRow>
      ) : null}
      {phone && (
        <FactRow icon={Icon.PHONE}>
          <PhoneLink displayNumber={phone} testID={testId`phone`} />
          {ttyNumber ? <Text bodySmall>{ttyNumber}</Text> : null}
        </FactRow>
      )}
      {afterHoursPhone && (
        <FactRow icon={Icon.CLOCK} title={content.afterHours}>
          <PhoneLink
            adobeTag={PROVIDER_FINDER_TAGS.ACTIONS.PROVIDER_DETAILS_AFTER_HOURS_PHONE_NUMBER_LINK}
            displayNumber={formatPhoneNumber(afterHoursPhone)}
          />
        </FactRow>
      )}
      {email && (
        <FactRow icon={Icon.MESSAGE}>
          <Link label={email} onPress={() => openMailApp(email)} styles={inLine} testID={testId`email`} />
        </FactRow>
      )}
      {website && (
        <FactRow icon={Icon.EXTERNAL_LINK}>
          <Link label={content.website} onPress={contact.onWebsitePress} styles={inLine} testID={testId`website`} />
        </FactRow>
      )}
    </View>
  );
}

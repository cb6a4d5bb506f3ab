import { View } from 'react-native';

import { openMailApp } from '@core/device';
import { formatPhoneNumber } from '@core/format';
import { Icon } from '@core/models';
import { PhoneLink, Text } from '@ui';

import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { FactLink, FactRow } from './FactRow';
import { useProviderContactInfo } from './useProviderContactInfo';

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
            <FactLink label={content.directions} onPress={contact.onAddressPress} testID={testId`directions`} />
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
          <FactLink label={email} onPress={() => openMailApp(email)} testID={testId`email`} />
        </FactRow>
      )}
      {website && (
        <FactRow icon={Icon.EXTERNAL_LINK}>
          <FactLink label={content.website} onPress={contact.onWebsitePress} testID={testId`website`} />
        </FactRow>
      )}
    </View>
  );
}

/*
 * Lists the ways to reach a provider, with a row for each that is known. Most values and press
 * handlers come from `useProviderContactInfo`, the after-hours number from the address in the
 * details, and the link to other locations from `locations`. With nothing known, an empty
 * container remains.
 */
import { View } from 'react-native';

import { openMailApp } from '@core/device';
import { formatPhoneNumber } from '@core/format';
import { Icon } from '@core/models';
import { PhoneLink, Row, Text } from '@ui';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import type { ProviderLocationsInfo } from '../ProviderDetails/useProviderLocationsInfo';
import { FactLink, FactRow } from './FactRow';
import { useProviderContactInfo } from './useProviderContactInfo';

interface ProviderContactInfoProps {
  /**
   * May change after the first render: `hasOtherLocations` is false until the request has been
   * answered.
   */
  locations: ProviderLocationsInfo;
  providerDetails: ProviderDetails;
}

/**
 * Hands on the same request that the locations were fetched with, so the screen it opens asks
 * about the same provider.
 */
function LocationsLink({ request }: ProviderLocationsInfo) {
  const { content, navigation, testId } = useProviderFinderContext('providerDetails');
  return (
    <FactLink
      label={content.viewLocations}
      onPress={() => navigation.push(Screen.PROVIDER_LOCATIONS, { request })}
      testID={testId`viewLocations`}
    />
  );
}

/** Where the provider is, and how to reach them. */
export function ProviderContactInfo({ locations, providerDetails }: ProviderContactInfoProps) {
  const contact = useProviderContactInfo({ providerDetails });
  const { address, content, coordinates, email, phone, styles, testId, ttyNumber, website } = contact;
  // Comes unformatted from the details and is formatted in its row below, whereas `phone` is
  // displayed as the hook returns it.
  const { afterHoursPhone } = providerDetails.address;

  // The first row appears for an address or for other locations, so the link to them has a place
  // even without an address. Directions need an address and coordinates; with an address alone,
  // only its text is shown. The `ttyNumber` is part of the phone row and appears only together
  // with `phone`.
  return (
    <View style={styles.container}>
      {address || locations.hasOtherLocations ? (
        <FactRow icon={Icon.MARKER}>
          {address ? <Text testID={testId`address`}>{address}</Text> : null}
          <Row gap={20} wrap>
            {address && coordinates ? (
              <FactLink label={content.directions} onPress={contact.onAddressPress} testID={testId`directions`} />
            ) : null}
            {/* The link comes late, and in this line it moves nothing. */}
            {locations.hasOtherLocations && <LocationsLink {...locations} />}
          </Row>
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

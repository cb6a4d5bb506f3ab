/*
 * Holds a shared drawer frame together with two drawers built on it, one for the weekly opening
 * hours and one for the map and address. Both take the office out of their props, read what they
 * show from it and pass the rest down. The frame then uses the two labels and forwards what
 * remains, such as visibility and the close handler, to the Drawer.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';

import { formatAddress } from '@core/format';
import { Icon } from '@core/models';
import { Drawer, type DrawerProps, MapView, Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { type ProgramOffice, WEEKDAYS } from '../../contract';
import { weekdayOf } from './openingHours';

export interface Office {
  office: ProgramOffice;
  openNowLabel: string;
  providerName: string;
}

/**
 * The parent controls visibility and closing, while title and buttons are set inside the two
 * drawers below.
 */
type OfficeDrawerProps = Office & Pick<DrawerProps, 'onRequestClose' | 'visible'>;

/**
 * Office is omitted from the props because the frame needs just the labels; a caller that spreads
 * its props has to take the office out first.
 */
function OfficeDrawer({ children, openNowLabel, providerName, ...drawer }: Omit<Office, 'office'> & DrawerProps) {
  const { styles } = useCommunityResourcesContext('resourceDetail');
  return (
    <Drawer {...drawer}>
      <View style={styles.drawer}>
        <View>
          <Text style={styles.muted}>{providerName}</Text>
          <Text h5 style={styles.openNow}>
            {openNowLabel}
          </Text>
        </View>
        {children}
      </View>
    </Drawer>
  );
}

export function TimingsModal({
  office,
  onPhonePress,
  onWebsitePress,
  ...drawer
}: OfficeDrawerProps & { onPhonePress: () => void; onWebsitePress: () => void }) {
  const { content, styles } = useCommunityResourcesContext('resourceDetail');
  const { phoneNumber, website } = office.contactInformation;
  // Read on each render, so the highlighted day follows the device's date at that moment.
  const today = weekdayOf(DateTime.now());
  // Conditional spreads keep the array free of gaps: with a phone number but no website it holds
  // one button, and with neither it is empty.
  const buttons = [
    ...(phoneNumber ? [{ onPress: onPhonePress, title: content.call }] : []),
    ...(website ? [{ inverted: true, onPress: onWebsitePress, title: content.website }] : []),
  ];

  // The buttons and title come after the spread, so they win over props of the same name.
  return (
    <OfficeDrawer {...drawer} buttons={buttons} title={content.hours}>
      {WEEKDAYS.map((day) => {
        // Timings need an entry for each weekday, closed ones included, as the entry is
        // destructured before open is looked at. The times are printed as they come from the data.
        const { closeTime, open, openTime } = office.timings[day];
        return (
          <View key={day} accessible style={styles.day}>
            <Text preset={day === today ? 'h5' : 'bodySmall'}>{content.weekdays[day]}</Text>
            <Text h5>{open ? `${openTime} - ${closeTime}` : content.closed}</Text>
          </View>
        );
      })}
    </OfficeDrawer>
  );
}

/**
 * The address is written on two lines: the street, then whatever formatAddress makes of the same
 * address. The street also names the map marker for screen readers.
 */
export function OfficeMapViewDrawer({
  office,
  onGetDirectionsPress,
  ...drawer
}: OfficeDrawerProps & { onGetDirectionsPress: () => void }) {
  const { content, getIcon, styles } = useCommunityResourcesContext('resourceDetail');
  const { address, coordinates } = office;
  return (
    <OfficeDrawer
      {...drawer}
      buttons={[{ onPress: onGetDirectionsPress, title: content.getDirections }]}
      title={content.location}
    >
      <View style={styles.map}>
        <MapView
          coordinates={[{ ...coordinates, accessibilityLabel: address.streetAddress1 }]}
          markerIcon={getIcon(Icon.MARKER_SOLID, { style: styles.marker })}
        />
      </View>
      <View style={styles.address}>
        {getIcon(Icon.MARKER, { style: styles.addressIcon })}
        <Text style={styles.addressText}>{`${address.streetAddress1}\n${formatAddress(address)}`}</Text>
      </View>
    </OfficeDrawer>
  );
}

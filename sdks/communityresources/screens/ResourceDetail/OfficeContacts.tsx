import { useState } from 'react';
import { View } from 'react-native';

import { callPhoneNumber, handleLinkNavigation, openMap } from '@core/device';
import { Icon } from '@core/models';
import { Circle, Text, Touchable } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS } from '../../contract';
import { type Office, OfficeMapViewDrawer, TimingsModal } from './OfficeDrawers';

function ContactItem({ iconName, label, onPress }: { iconName: Icon; label: string; onPress: () => void }) {
  const { getIcon, styles, theme } = useCommunityResourcesContext('resourceDetail');
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.contact}>
      <Circle color={theme.colorScheme.primary} size="large">
        {getIcon(iconName, { style: styles.contactIcon })}
      </Circle>
      <Text bodySmall numberOfLines={1}>
        {label}
      </Text>
    </Touchable>
  );
}

export function OfficeContacts(props: Office) {
  const { content, metrics, styles } = useCommunityResourcesContext('resourceDetail');
  const [drawer, setDrawer] = useState<'HOURS_MODAL' | 'LOCATION_MODAL'>();
  const { contactInformation, coordinates } = props.office;
  const { phoneNumber, website } = contactInformation;

  const onPhonePress = () => callPhoneNumber(phoneNumber);
  const onWebsitePress = () => handleLinkNavigation(website);
  const close = () => setDrawer(undefined);

  function open(name: NonNullable<typeof drawer>) {
    metrics.trackState(COMMUNITY_RESOURCES_TAGS.STATES[name]);
    setDrawer(name);
  }

  return (
    <View style={styles.contacts}>
      {phoneNumber ? <ContactItem iconName={Icon.PHONE} label={content.call} onPress={onPhonePress} /> : null}
      {website ? <ContactItem iconName={Icon.EXTERNAL_LINK} label={content.website} onPress={onWebsitePress} /> : null}
      <ContactItem iconName={Icon.CLOCK} label={content.hours} onPress={() => open('HOURS_MODAL')} />
      <ContactItem iconName={Icon.MARKER} label={content.location} onPress={() => open('LOCATION_MODAL')} />
      <TimingsModal
        {...props}
        onPhonePress={onPhonePress}
        onRequestClose={close}
        onWebsitePress={onWebsitePress}
        visible={drawer === 'HOURS_MODAL'}
      />
      <OfficeMapViewDrawer
        {...props}
        onGetDirectionsPress={() => void openMap(coordinates, { directions: true })}
        onRequestClose={close}
        visible={drawer === 'LOCATION_MODAL'}
      />
    </View>
  );
}

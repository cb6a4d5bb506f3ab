/*
 * Shows the ways to reach an office and the two drawers that belong to them. The hook keeps the
 * name of the open drawer, the buttons set it, and each drawer compares it with its own name to
 * decide whether it is visible. Phone and website handlers are shared with the hours drawer, so
 * both places act alike.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';

import { ContactItem } from './ContactItem';
import type { Office } from './OfficeDrawer';
import { OfficeMapViewDrawer } from './OfficeMapViewDrawer';
import { TimingsModal } from './TimingsModal';
import { useOfficeContacts } from './useOfficeContacts';

export function OfficeContacts(props: Office) {
  const {
    content,
    drawer,
    onDrawerClose,
    onGetDirectionsPress,
    onHoursPress,
    onLocationPress,
    onPhonePress,
    onWebsitePress,
    styles,
  } = useOfficeContacts(props.office);
  // Either may be missing, and then its button is left out. The handlers do not check this
  // themselves, so keep these conditions when moving the buttons.
  const { phoneNumber, website } = props.office.contactInformation;

  // Both drawers stay mounted and are switched by their visible flag; closing either one clears
  // the same state.
  return (
    <View style={styles.contacts}>
      {phoneNumber ? <ContactItem iconName={Icon.PHONE} label={content.call} onPress={onPhonePress} /> : null}
      {website ? <ContactItem iconName={Icon.EXTERNAL_LINK} label={content.website} onPress={onWebsitePress} /> : null}
      <ContactItem iconName={Icon.CLOCK} label={content.hours} onPress={onHoursPress} />
      <ContactItem iconName={Icon.MARKER} label={content.location} onPress={onLocationPress} />
      <TimingsModal
        {...props}
        onPhonePress={onPhonePress}
        onRequestClose={onDrawerClose}
        onWebsitePress={onWebsitePress}
        visible={drawer === 'HOURS_MODAL'}
      />
      <OfficeMapViewDrawer
        {...props}
        onGetDirectionsPress={onGetDirectionsPress}
        onRequestClose={onDrawerClose}
        visible={drawer === 'LOCATION_MODAL'}
      />
    </View>
  );
}

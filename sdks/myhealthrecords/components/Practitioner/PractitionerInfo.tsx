/*
 * Shows how to reach a practitioner in a drawer: specialty, address, phone and fax, each left out
 * when it is not known. The parent owns whether the drawer is open and passes the practitioner in.
 * Phone and fax share one labelled row, which differs only in whether the number can be pressed.
 */
import { View } from 'react-native';

import { formatAddress, formatPhoneNumber } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Drawer, PhoneLink, Text } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { MhrAddress, Practitioner } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

interface PractitionerPhoneProps {
  label: string;
  mode: 'fax' | 'phone';
  phoneNumber: string;
}

function PractitionerPhone({ label, mode, phoneNumber }: PractitionerPhoneProps) {
  const { practitionerPhone: styles } = useMyHealthRecordsContextOnly().styles;
  // The pattern puts the first group of digits in brackets and a dash between the other two; the
  // same text serves the link and the plain number.
  const number = formatPhoneNumber(phoneNumber, '($1) $2-$3');
  return (
    <View style={styles.container}>
      <Text style={styles.labelText}>{label}</Text>
      {mode === 'phone' ? <PhoneLink displayNumber={number} style={styles.phone} /> : <Text>{number}</Text>}
    </View>
  );
}

/**
 * The street line is optional, while the line from formatAddress is drawn whenever there is an
 * address.
 */
function PractitionerAddress({ address }: { address: MhrAddress }) {
  return (
    <View>
      {address.streetAddress1 ? <Text>{address.streetAddress1}</Text> : null}
      <Text>{formatAddress(address)}</Text>
    </View>
  );
}

interface PractitionerInfoProps {
  isOpen: boolean;
  onRequestClose: () => void;
  practitioner: Practitioner;
}

export function PractitionerInfo({ isOpen, onRequestClose, practitioner }: PractitionerInfoProps) {
  const { content, styles } = useMyHealthRecordsContextOnly();
  // The component stays mounted while the drawer is closed, so enabled ties the analytics state to
  // the drawer being open.
  useAnalyticsOnFocus({ enabled: isOpen, tag: MY_HEALTH_RECORDS_TAGS.STATES.PRESCRIBER_DETAILS_MODAL });
  const { address, fax, name, phone, specialty } = practitioner;

  // The specialty moves up into the title when there is no name, and is repeated in the body only
  // when a name has taken the title.
  return (
    <Drawer onRequestClose={onRequestClose} title={name || specialty} visible={isOpen}>
      <View style={styles.practitionerInfo.practitionerContainer}>
        {name && specialty ? <Text h5>{specialty}</Text> : null}
        {address && <PractitionerAddress address={address} />}
        {phone ? <PractitionerPhone label={content.practitionerInfo.phone} mode="phone" phoneNumber={phone} /> : null}
        {fax ? <PractitionerPhone label={content.practitionerInfo.fax} mode="fax" phoneNumber={fax} /> : null}
      </View>
    </Drawer>
  );
}

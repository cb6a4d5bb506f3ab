/*
 * Shows a provider as a flat card with picture, network badge, name and specialty. It takes
 * everything as props and reads just its styles from the context.
 */
import { View } from 'react-native';

import { Card, Text } from '@ui';

import type { ProviderFinderIllustration } from '../../illustrations';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { Avatar } from '../Avatar/Avatar';
import { NetworkBadge } from './NetworkBadge';

interface AppointmentProviderCardProps {
  avatar: ProviderFinderIllustration;
  name: string;
  /**
   * Undefined is a third state beside true and false, and reaches the badge unchanged.
   */
  outOfNetwork: boolean | undefined;
  /**
   * Undefined or an empty text leaves the line out.
   */
  specialty: string | undefined;
}

/**
 * Twice the size of the picture in the header of the booking form.
 */
const AVATAR_SIZE = 88;

export function AppointmentProviderCard({ avatar, name, outOfNetwork, specialty }: AppointmentProviderCardProps) {
  const { styles } = useProviderFinderContext('appointmentProviderCard');
  return (
    <Card flat styles={styles.card}>
      <View style={styles.content}>
        <View style={styles.avatar}>
          <Avatar avatar={avatar} size={AVATAR_SIZE} />
          <NetworkBadge outOfNetwork={outOfNetwork} style={styles.iconCircleContainer} />
        </View>
        <Text h4 style={styles.title}>
          {name}
        </Text>
        {specialty ? (
          <Text bodySmall style={styles.providerSpecialtyTitle}>
            {specialty}
          </Text>
        ) : null}
      </View>
    </Card>
  );
}

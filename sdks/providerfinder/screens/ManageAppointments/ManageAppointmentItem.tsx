import { View } from 'react-native';

import { Icon } from '@core/models';
import { Tag, Text, Touchable } from '@ui';

import type { Appointment } from '../../services/types';
import { useManageAppointmentItem } from './useManageAppointmentItem';

interface ManageAppointmentItemProps {
  appointment: Appointment;
  mbrUid: string;
  onPress: (appointment: Appointment) => void;
}

export function ManageAppointmentItem({ appointment, mbrUid, onPress }: ManageAppointmentItemProps) {
  const item = useManageAppointmentItem({ appointment, mbrUid });
  const { getIcon, styles, typeLabel } = item;

  return (
    <Touchable onPress={() => onPress(appointment)} style={styles.cardContent} testID={item.testId(appointment.id)}>
      <View style={styles.contentColumn}>
        <View style={styles.header}>
          {typeLabel ? (
            <View style={styles.timeslotTypeContainer}>
              <View style={styles.timeslotTypeIconWrapper}>
                {getIcon(item.typeIcon, { style: styles.userMaleCirlce })}
              </View>
              <Text bodySmall style={styles.timeslotTypeText}>
                {typeLabel}
              </Text>
            </View>
          ) : null}
          {item.statusLabel ? <Tag color={item.statusColor} label={item.statusLabel} /> : null}
        </View>
        <View style={styles.providerInfo}>
          <Text h5 style={styles.providerName}>
            {item.providerName}
          </Text>
          <Text bodySmall style={styles.detailText}>
            {item.patientName}
          </Text>
        </View>
        <View style={styles.details}>
          <Text bodySmall style={styles.detailText}>
            {item.formattedDate}
          </Text>
          <Text bodySmall bold style={styles.detailText}>
            {item.formattedTime}
          </Text>
        </View>
      </View>
      {getIcon(Icon.ANGLE_RIGHT, { style: styles.chevron })}
    </Touchable>
  );
}

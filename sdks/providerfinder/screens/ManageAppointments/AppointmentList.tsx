import { FlatList, View } from 'react-native';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Appointment } from '../../services/types';
import type { AppointmentTab } from './appointmentTabs';
import { ManageAppointmentItem } from './ManageAppointmentItem';
import { ManageAppointmentsListFooterComponent } from './ManageAppointmentsListFooterComponent';
import { useAppointmentList } from './useAppointmentList';

function Divider() {
  const { styles } = useProviderFinderContext('divider');
  return <View style={styles.divider} />;
}

interface AppointmentListProps {
  mbrUid: string;
  onAppointmentPress: (appointment: Appointment) => void;
  onReroRaroPress: () => void;
  tab: AppointmentTab;
}

export function AppointmentList({ mbrUid, onAppointmentPress, onReroRaroPress, tab }: AppointmentListProps) {
  const { appointments, onRefresh, refreshing, styles } = useAppointmentList(mbrUid, tab);
  const isEmpty = appointments.length === 0;
  const prompt = <ManageAppointmentsListFooterComponent onReroRaroPress={onReroRaroPress} />;

  return (
    <FlatList
      contentContainerStyle={isEmpty ? styles.emptyContentContainer : styles.contentContainer}
      data={appointments}
      ItemSeparatorComponent={Divider}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      ListEmptyComponent={prompt}
      ListFooterComponent={
        isEmpty ? undefined : (
          <>
            <View style={styles.footerDivider} />
            {prompt}
            <View style={styles.footerBottomSpacer} />
          </>
        )
      }
      ListFooterComponentStyle={styles.footer}
      onRefresh={onRefresh}
      refreshing={refreshing}
      renderItem={({ item }) => (
        <ManageAppointmentItem appointment={item} mbrUid={mbrUid} onPress={onAppointmentPress} />
      )}
      style={isEmpty ? styles.emptyList : styles.list}
    />
  );
}

import { View } from 'react-native';

import { InlineBoundary, Tabs, UserToggle } from '@ui';

import { AppointmentList } from './AppointmentList';
import { useManageAppointments } from './useManageAppointments';

export function ManageAppointments() {
  const appointments = useManageAppointments();
  const { content, members, selectedMemberUid, styles, tab } = appointments;

  return (
    <View style={styles.mainContainer}>
      {members.length > 1 && (
        <UserToggle
          drawerTitle={content.familyMemberDrawerTitle}
          onUserChange={appointments.onUserChange}
          selectedUserId={selectedMemberUid}
          styles={styles.userToggleInverted}
          users={members}
        />
      )}
      <View style={styles.tabContainer}>
        <Tabs onTabChange={appointments.handleTabChange} tabs={appointments.tabItems} />
      </View>
      <InlineBoundary expectedHeight={200} includePaddingHorizontal key={selectedMemberUid}>
        <AppointmentList
          key={tab}
          mbrUid={selectedMemberUid}
          onAppointmentPress={appointments.onAppointmentPress}
          onReroRaroPress={appointments.onReroRaroPress}
          tab={tab}
        />
      </InlineBoundary>
    </View>
  );
}

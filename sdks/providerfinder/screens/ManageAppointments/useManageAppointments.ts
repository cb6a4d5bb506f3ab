/*
 * Holds the state of the appointments screen: whose visits are shown, and on which tab. The member
 * lives in the route params, so choosing another one rewrites the params and the next render works
 * out the selection again. The tab is plain local state and stays as it is when the member
 * changes.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { formatDate } from '@core/format';

import { useMembers } from '../../hooks/useMembers';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Appointment } from '../../services/types';
import { APPOINTMENT_TABS, type AppointmentTab } from './appointmentTabs';

export function useManageAppointments() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.MANAGE_APPOINTMENTS>>();
  const context = useProviderFinderContext('manageAppointments');
  const { content, navigation, state, testId } = context;
  // Whatever plan is searched in, everyone of the family has appointments.
  const members = useMembers().map((member) => ({
    ...member,
    dateOfBirth: formatDate(member.dateOfBirth),
    isDisabled: false,
  }));
  const chosen = members.find(({ userId }) => userId === params?.mbrUid);
  // The member from the route counts only if found in the list; then comes the finder's own
  // selection, then the first member. With members A and B, a param of C and no selection in the
  // state, A is shown. An empty list ends in an empty string.
  const selectedMemberUid = chosen?.userId ?? state.selectedMemberUid ?? members[0]?.userId ?? '';
  const [tab, setTab] = useState<AppointmentTab>('upcoming');

  return {
    ...context,
    handleTabChange: ({ value }: { value: AppointmentTab }) => setTab(value),
    members,
    onAppointmentPress: (appointment: Appointment) =>
      navigation.navigate(Screen.APPOINTMENT_DETAILS, { appointment, mbrUid: selectedMemberUid }),
    // With `pop`, the navigator returns to a Find Care screen already in the stack instead of
    // pushing a second one.
    onReroRaroPress: () => navigation.navigate(Screen.FIND_CARE, undefined, { pop: true }),
    // Whose visits are looked at is no choice of whom to search for.
    onUserChange: ({ userId }: { userId: string }) => navigation.setParams({ mbrUid: userId }),
    selectedMemberUid,
    tab,
    tabItems: APPOINTMENT_TABS.map((value) => ({ label: content.tabs[value], testID: testId(value), value })),
  };
}

/*
 * Supplies one tab of a member's appointment list together with a pull-to-refresh handler. The
 * whole list is read through an async resource for the member and narrowed to the tab afterwards.
 */
import { useAction } from '@core/hooks';
import { preloadResource, useAsyncResource, waitForAsyncResource } from '@core/sdk';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { type AppointmentTab, getAppointmentsOf } from './appointmentTabs';

export function useAppointmentList(mbrUid: string, tab: AppointmentTab) {
  const { providerFinderService, styles } = useProviderFinderContext('manageAppointments');
  const { getAppointments, refreshAppointments } = providerFinderService;
  const [appointmentsReader] = useAsyncResource(getAppointments, { mbrUid });
  // A failure shows in place of the list.
  const refresh = useAction(() => {
    // Called before the preload, which names the same function and arguments as the reader above,
    // so the action waits on the same member's list that is on show.
    refreshAppointments();
    return waitForAsyncResource(preloadResource(getAppointments, { mbrUid }));
  });

  return {
    appointments: getAppointmentsOf(tab, appointmentsReader().appointments),
    onRefresh: () => void refresh.run(),
    refreshing: refresh.loading,
    styles,
  };
}

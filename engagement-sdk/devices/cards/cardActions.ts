/*
 * Handles presses on the device cards. Each action records an analytics tag under the dashboard
 * screen, and those that lead elsewhere then navigate. The engagement object is asked for at the
 * press, not when the module loads.
 */
import { EngagementRoutes } from '../../contract';
import { getEngagement } from '../../core/Engagement';
import { TAVRIN_ANALYTICS } from '../../tags';

const { ACTION, SCREEN } = TAVRIN_ANALYTICS;

const track = (tag: string) => getEngagement().track(SCREEN.DASHBOARD, tag);

/**
 * The keys are also the accepted sources of onAddDeviceClicked, so a new card needs a tag here
 * before its call compiles.
 */
const addDeviceTags = {
  AddDeviceCard: ACTION.ACTIVITY_TRACK_ADD_DEVICE,
  AllDevicesCard: ACTION.ACTIVITY_TRACK_CONNECT_DEVICE_ICON,
  HealthTrackerCard: ACTION.ACTIVITY_TRACK_MANAGE_DEVICES,
};

export const dscOnInfoClicked = () => track(ACTION.ACTIVITY_TRACK_INFO);

export function onAddDeviceClicked(source: keyof typeof addDeviceTags): void {
  track(addDeviceTags[source]);
  getEngagement().navigate(EngagementRoutes.MANAGE_DEVICE_ADD);
}

export function onSettingsClicked(): void {
  track('My Health Dashboard - Activity Tracker Card - Manage Devices Icon');
  getEngagement().navigate(EngagementRoutes.MANAGE_DEVICE_LANDING);
}

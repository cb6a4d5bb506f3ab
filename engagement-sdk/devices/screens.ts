/*
 * Ties each device route to a function that returns its screen component. Since the component is
 * read only when getComponent runs, the table can be built before a screen's module has finished
 * loading, which matters if that screen's imports lead back to this table.
 */
import { EngagementRoutes } from '../contract';
import type { ScreenList } from '../core/types';
import { SelfReportedActivities } from '../selfReported/SelfReportedActivities';
import { AddSpecialDeviceScreen } from './addSpecial/AddSpecialDeviceScreen';
import { PrimaryTrackerScreen } from './conflict/PrimaryTrackerScreen';
import { DevicesLandingScreen } from './landing/DevicesLandingScreen';
import { AddRemoveDeviceScreen } from './manage/AddRemoveDeviceScreen';

export const deviceScreens: ScreenList = {
  [EngagementRoutes.MANAGE_DEVICE_ADD]: { getComponent: () => AddRemoveDeviceScreen },
  [EngagementRoutes.MANAGE_DEVICE_ADD_SPECIAL]: { getComponent: () => AddSpecialDeviceScreen },
  [EngagementRoutes.MANAGE_DEVICE_CONFLICT]: { getComponent: () => PrimaryTrackerScreen },
  [EngagementRoutes.MANAGE_DEVICE_LANDING]: { about: ['metricCategory'], getComponent: () => DevicesLandingScreen },
  [EngagementRoutes.SELF_REPORTED]: { getComponent: () => SelfReportedActivities },
};

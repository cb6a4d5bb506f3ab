/*
 * Gives each view model of the devices area a key and a function that returns the class itself,
 * not an instance. The class is read only when that function runs, so the table can be built
 * before the imported modules have finished loading, which matters if one of them leads back here.
 */
import { SelfReportedViewModel } from '../selfReported/SelfReportedViewModel';
import { AddSpecialDeviceViewModel } from './addSpecial/AddSpecialDeviceViewModel';
import { DeviceSourceCardViewModel } from './cards/DeviceSourceCardViewModel';
import { PrimaryTrackerViewModel } from './conflict/PrimaryTrackerViewModel';
import { DentalActivityTrackingViewModel } from './dental/DentalActivityTrackingViewModel';
import { ProgressGraphViewModel } from './graph/ProgressGraphViewModel';
import { DevicesLandingViewModel } from './landing/DevicesLandingViewModel';
import { AddRemoveDeviceViewModel } from './manage/AddRemoveDeviceViewModel';

export const deviceViewModels = {
  addRemoveDevice: () => AddRemoveDeviceViewModel,
  addSpecialDevice: () => AddSpecialDeviceViewModel,
  dentalActivityTracking: () => DentalActivityTrackingViewModel,
  deviceSourceCard: () => DeviceSourceCardViewModel,
  devicesLanding: () => DevicesLandingViewModel,
  primaryTracker: () => PrimaryTrackerViewModel,
  progressGraph: () => ProgressGraphViewModel,
  selfReported: () => SelfReportedViewModel,
};

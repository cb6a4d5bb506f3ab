import { system } from '@platform/system';

import type { Engagement } from '../../core/Engagement';
import { APPLE_HEALTH_DEVICE_TYPE, HEALTH_CONNECT_DEVICE_TYPE } from '../data/metrics';
import { SpecialDevice } from './SpecialDevice';

let devices: SpecialDevice[] | undefined;

/** The health stores that this phone has. They stay for as long as the app runs. */
export function getAllSpecialDevices(engagement: Engagement): SpecialDevice[] {
  devices ??= [
    system.isAndroid
      ? new SpecialDevice(engagement, {
          deviceType: HEALTH_CONNECT_DEVICE_TYPE,
          getName: ({ healthConnect }) => healthConnect,
          getTooltipBody: ({ healthConnectTooltip }) => healthConnectTooltip,
        })
      : new SpecialDevice(engagement, {
          deviceType: APPLE_HEALTH_DEVICE_TYPE,
          getName: ({ appleHealth }) => appleHealth,
          getTooltipBody: ({ appleHealthTooltip }) => appleHealthTooltip,
        }),
  ];
  return devices;
}

export function getSpecialDevice(deviceType: string): SpecialDevice {
  if (!devices) throw new Error('You must call getAllSpecialDevices before getSpecialDevice to initialize the array');
  const device = devices.find((candidate) => candidate.deviceType === deviceType);
  if (!device) throw new Error(`Unknown special device type ${deviceType}`);
  return device;
}

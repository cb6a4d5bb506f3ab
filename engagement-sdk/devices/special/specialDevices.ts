import { healthStore } from '@platform/healthStore';
import { system } from '@platform/system';

import type { Engagement } from '../../core/Engagement';
import type { Connection } from '../data/connections';
import { APPLE_HEALTH_DEVICE_TYPE, HEALTH_CONNECT_DEVICE_TYPE } from '../data/metrics';
import { SpecialDevice } from './SpecialDevice';

let devices: SpecialDevice[] | undefined;
let isMissing = false;

/** Older iPads have no Apple Health. Health Connect can still be installed. */
export async function lookForHealthStore(): Promise<void> {
  if (system.isIOS) isMissing = !(await healthStore.isAvailable().catch(() => true));
}

/** What is offered beside the devices of others. */
export const getSpecialConnections = (engagement: Engagement): Connection[] =>
  isMissing
    ? []
    : getAllSpecialDevices(engagement).map((device) =>
        device.makeConnection(engagement.content.getValue().deviceIntegration),
      );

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

import { device } from './device';
import { links } from './links';
import { vendorSettings } from './settings';
import { system } from './system';

export const openAppStorePage = (): Promise<void> =>
  links.open(
    system.select({
      android: `market://details?id=${device.bundleId}`,
      ios: `itms-apps://apps.apple.com/app/id${vendorSettings.appStoreId}`,
    }),
  );

/*
 * Installs the service fakes and fills in vendor keys once on load, while the fake device is reset
 * before each test.
 */
import { vendorSettings } from '@platform/settings';

import { resetFakeDevice } from '../platform/device';
import { installFakes } from '../platform/install';
import { serviceFakes } from '../platform/services';

installFakes(serviceFakes);
// Only the device is reset here; a test that changes `vendorSettings` must restore it itself.
beforeEach(resetFakeDevice);
// What lacks its key is switched off.
Object.assign(vendorSettings, {
  chatToken: 'test',
  geocodingKey: 'test',
  sessionReplayKey: 'test',
  videoAccountId: 'test',
});

import type { MicroAppName } from '@models/lib/common';
import type { RemoteConfiguration } from '@models/lib/procedures';

import { withOverrides } from '../../backend/flags';
import type { Account } from '../../members';

/** A micro app's flags for a member, or for nobody. A test forces them like any other flag. */
export const remoteConfigurationOf = (
  name: MicroAppName,
  features: string[],
  account?: Account,
): RemoteConfiguration => ({
  name,
  version: '1.0.0',
  features: account ? withOverrides(account, features) : features,
  content: {},
});

import type { MicroAppName } from '@models/lib/common';
import type { RemoteConfiguration } from '@models/lib/procedures';

import { withOverrides } from '../../backend/flags';
import type { Account } from '../../members';

/** A micro app's flags for a member, or for nobody, and the texts that its editors have changed. A test forces a flag like any other. */
export const remoteConfigurationOf = (
  name: MicroAppName,
  features: string[],
  account?: Account,
  content: RemoteConfiguration['content'] = {},
): RemoteConfiguration => ({
  name,
  version: '1.0.0',
  features: account ? withOverrides(account, features) : features,
  content,
});

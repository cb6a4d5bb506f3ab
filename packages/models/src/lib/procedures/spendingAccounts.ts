import { z } from 'zod';

import { RemoteConfigurationSchema } from './configuration';
import { query } from './procedure';
import { utilityProcedures } from './utility';

export const spendingAccountsProcedures = {
  ...utilityProcedures,
  'spendingAccounts.v1.microappConfiguration': query(z.object({}), RemoteConfigurationSchema),
};

import { z } from 'zod';

import { RemoteConfigurationSchema } from './configuration';
import { query } from './procedure';
import { utilityProcedures } from './utility';

/** Answered without a member, too. */
export const idcardPublicProcedures = {
  ...utilityProcedures,
  'idcard.v1.microappConfiguration': query(z.object({}), RemoteConfigurationSchema),
};

export const idcardProcedures = {
  ...idcardPublicProcedures,
};

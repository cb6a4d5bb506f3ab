import { MicroAppName } from '@models/lib/common';

import type { ProcedureHandlers } from '../../../backend/feature';
import { remoteConfigurationOf } from '../../microApps/configuration';
import { claimHandlers } from './claims';
import { eobHandlers } from './eobs';
import { microAppFlags } from './flags';
import { submissionHandlers } from './submission';

/** What the claims micro app asks for, from the same claims as the rest of the app. */
export const claimProcedures: ProcedureHandlers = {
  ...claimHandlers,
  ...eobHandlers,
  ...submissionHandlers,
  'claims.v1.microappConfiguration': ({ account, say }) =>
    remoteConfigurationOf(MicroAppName.CLAIMS, microAppFlags(account), account, {
      claimsSummaryHeader: {
        information: say(
          'Every bill that your providers have sent to us. We settle most of them within 30 days.',
          'Todas las facturas que sus proveedores nos enviaron. La mayoría se resuelve en 30 días.',
        ),
      },
    }),
};

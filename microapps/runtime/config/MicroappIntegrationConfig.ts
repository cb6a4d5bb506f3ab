import type { MicroappConfiguration } from '@models/lib/common';

import { createRequiredContext } from '../context/createRequiredContext';

/** Where the micro app's back end is, and how the micro app introduces itself there. */
export const [MicroappIntegrationConfigProvider, useMicroappIntegrationConfig] =
  createRequiredContext<MicroappConfiguration>('MicroappIntegrationConfig');

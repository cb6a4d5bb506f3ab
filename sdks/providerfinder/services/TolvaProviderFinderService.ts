import { consoleLog } from '@core/utils';

import { ProviderFinderService } from './ProviderFinderService';
import type { Bootstrap, BootstrapRequest } from './types';

/** These members find care on their plan's own pages, so the finder starts without a plan. */
export class TolvaProviderFinderService extends ProviderFinderService {
  override getBootstrap = ({ criteria }: BootstrapRequest): Promise<Bootstrap> => {
    if (!criteria?.brandList) {
      consoleLog.warn(
        "Tolva member don't have brandList and FC boorstrap call is nor required, bootstrap return empty with out the actual api call",
      );
    }
    return Promise.resolve({ contracts: [], features: [] });
  };

  override getAppointmentSummary = () =>
    Promise.reject(new Error('Tolva get appointment summary request transformation not implemented'));
}

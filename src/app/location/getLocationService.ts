import type { LocationService } from '@core/host';

import { hostService } from '../business/hostService';
import { TavrinLocationService } from './TavrinLocationService';

export const getLocationService = hostService<LocationService>(
  (businessContext) =>
    new TavrinLocationService(businessContext.getAppConfig().google.maps, businessContext.serviceContext),
);

import { badgesEndpoints } from './badges/endpoints';
import { newsEndpoints } from './news/endpoints';
import { plansEndpoints } from './plans/endpoints';
import { trackingEndpoints } from './tracking/endpoints';

export const myHealthDashboardEndpoints = {
  // One line for each part.
  ...newsEndpoints,
  ...plansEndpoints,
  ...trackingEndpoints,
  ...badgesEndpoints,
};

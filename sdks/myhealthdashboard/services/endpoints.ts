/*
 * Merges the endpoints of the dashboard's parts into one object. The names must differ across the
 * parts, since a later spread would silently replace an earlier endpoint of the same name.
 */
import { badgesEndpoints } from './badges/endpoints';
import { newsEndpoints } from './news/endpoints';
import { plansEndpoints } from './plans/endpoints';
import { programsEndpoints } from './programs/endpoints';
import { questionnaireEndpoints } from './questionnaires/endpoints';
import { ssoEndpoints } from './sso/endpoints';
import { trackingEndpoints } from './tracking/endpoints';

export const myHealthDashboardEndpoints = {
  // One line for each part.
  ...newsEndpoints,
  ...plansEndpoints,
  ...trackingEndpoints,
  ...badgesEndpoints,
  ...programsEndpoints,
  ...questionnaireEndpoints,
  ...ssoEndpoints,
};

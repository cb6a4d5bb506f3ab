import { about } from './about';
import { afterLogin } from './afterLogin';
import { auth } from './auth';
import { coldState } from './coldState';
import { communityResources } from './communityResources';
import { documents } from './documents';
import { profile } from './profile';
import { renewals } from './renewals';
import { serviceCenters } from './serviceCenters';
import { shell } from './shell';
import type { TourWalk } from './types';

export const tour: TourWalk[] = [
  // One line for each feature.
  ...serviceCenters,
  ...communityResources,
  ...renewals,
  ...documents,
  ...about,
  ...afterLogin,
  ...coldState,
  ...profile,
  ...auth,
  ...shell,
];

import { about } from './about';
import { afterLogin } from './afterLogin';
import { auth } from './auth';
import { coldState } from './coldState';
import { documents } from './documents';
import { profile } from './profile';
import { shell } from './shell';
import type { TourWalk } from './types';

export const tour: TourWalk[] = [
  // One line for each feature.
  ...documents,
  ...about,
  ...afterLogin,
  ...coldState,
  ...profile,
  ...auth,
  ...shell,
];

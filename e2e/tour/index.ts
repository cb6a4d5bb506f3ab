import { auth } from './auth';
import { documents } from './documents';
import { shell } from './shell';
import type { TourWalk } from './types';

export const tour: TourWalk[] = [
  // One line for each feature.
  ...documents,
  ...auth,
  ...shell,
];

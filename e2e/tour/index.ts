import { auth } from './auth';
import { documents } from './documents';
import type { TourWalk } from './types';

export const tour: TourWalk[] = [
  // One line for each feature.
  ...documents,
  ...auth,
];

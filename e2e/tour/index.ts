import { auth } from './auth';
import type { TourWalk } from './types';

export const tour: TourWalk[] = [
  // One line for each feature.
  ...auth,
];

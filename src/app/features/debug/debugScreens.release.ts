import type { FeatureScreen } from '../types';

export const debugScreens: FeatureScreen[] = [];

import { featureKeys } from './featureRegistry';

export const tavrinFeatures: readonly string[] = Object.keys(featureKeys).sort((a, b) => (a < b ? -1 : 1));

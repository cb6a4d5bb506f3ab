import { featureKeys } from './featureRegistry';

/** Apart from the registry, because the list needs all of its parts, and the start only the first. */
export const tavrinFeatures: readonly string[] = Object.keys(featureKeys).sort((a, b) => (a < b ? -1 : 1));

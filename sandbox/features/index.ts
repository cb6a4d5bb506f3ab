import type { SandboxFeature } from '../backend/feature';
import { remoteConfig } from './remoteConfig';

export const features: SandboxFeature[] = [
  // One line for each feature.
  remoteConfig,
];

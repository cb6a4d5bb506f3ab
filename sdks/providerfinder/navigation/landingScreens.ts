import type { ProviderFinderScreens } from './types';

export const landingScreens = {} satisfies ProviderFinderScreens;

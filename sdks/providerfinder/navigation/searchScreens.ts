import type { ProviderFinderScreens } from './types';

export const searchScreens = {} satisfies ProviderFinderScreens;

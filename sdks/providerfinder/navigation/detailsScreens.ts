import type { ProviderFinderScreens } from './types';

export const detailsScreens = {} satisfies ProviderFinderScreens;

import type { ProviderFinderScreens } from './types';

export const resultsScreens = {} satisfies ProviderFinderScreens;

import type { ProviderFinderScreens } from './types';

export const bookingScreens = {} satisfies ProviderFinderScreens;

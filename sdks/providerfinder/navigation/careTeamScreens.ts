import type { ProviderFinderScreens } from './types';

export const careTeamScreens = {} satisfies ProviderFinderScreens;

import { claimsEvents } from './claims';

/** The host's names for what members do here, on both lines. One table for each area. */
export const analyticsMapping = { ...claimsEvents };

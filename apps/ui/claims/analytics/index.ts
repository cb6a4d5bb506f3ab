import { claimsEvents } from './claims';
import { eobEvents } from './eob';
import { submissionEvents } from './submission';

/** The host's names for what members do here, on both lines. One table for each area. */
export const analyticsMapping = { ...claimsEvents, ...eobEvents, ...submissionEvents };

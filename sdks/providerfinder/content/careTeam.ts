/*
 * Supplies an empty set of care team texts, whatever translator it receives.
 */
import type { Translate } from '@core/content';

export const careTeam = (_t: Translate) => ({});

/*
 * Merges the texts of the sections into one bilingual content set and derives the content type
 * from it.
 */
import { inBothLanguages } from '@core/content';

import { booking } from './booking';
import { careTeam } from './careTeam';
import { details } from './details';
import { landing } from './landing';
import { results } from './results';
import { search } from './search';

/**
 * Spreads merge top-level keys only: if two sections used the same key, the later one would
 * replace the whole entry.
 */
export const defaultContent = inBothLanguages((t) => ({
  ...landing(t),
  ...search(t),
  ...results(t),
  ...details(t),
  ...booking(t),
  ...careTeam(t),
  representativeNotice: {
    text: t('A representative can’t do this for a member.', 'Solo el miembro puede hacer esto, no su representante.'),
  },
}));

/**
 * Follows the builders, so a new text reaches this type by itself.
 */
export type ProviderFinderContent = typeof defaultContent.EN;

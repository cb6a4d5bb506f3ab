/*
 * Joins the three groups of texts with the brand name into one content object per language.
 */
import { inBothLanguages } from '@core/content';

import { cardTexts } from './card';
import { offlineTexts } from './offline';
import { sendingTexts } from './sending';

/**
 * The spreads are shallow, so a top-level section name must be unique across the groups: a
 * repeated one would be replaced whole by the later group, not merged.
 */
export const defaultContent = inBothLanguages((t) => ({
  brandName: 'Tavrin Health',
  ...cardTexts(t),
  ...offlineTexts(t),
  ...sendingTexts(t),
}));

/**
 * Taken from the English object, so a text added to a group appears in the type without an edit
 * here.
 */
export type IDCardContent = typeof defaultContent.EN;

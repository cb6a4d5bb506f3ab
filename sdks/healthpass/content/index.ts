/*
 * Merges the capture and pass texts into one content object for both languages.
 */
import { inBothLanguages } from '@core/content';

import { captureTexts } from './capture';
import { passTexts } from './pass';

/**
 * Top-level keys must differ between the two sources, since a later spread replaces an earlier
 * group whole.
 */
export const defaultContent = inBothLanguages((t) => ({ ...captureTexts(t), ...passTexts(t) }));

/**
 * Derived from the English texts, so a new key reaches the type by itself.
 */
export type HealthPassContent = typeof defaultContent.EN;

/*
 * Joins the search and detail texts into one content object per language.
 */
import { inBothLanguages } from '@core/content';

import { detailTexts } from './details';
import { searchTexts } from './search';

export const defaultContent = inBothLanguages((t) => ({ ...searchTexts(t), ...detailTexts(t) }));

export type CommunityResourcesContent = typeof defaultContent.EN;

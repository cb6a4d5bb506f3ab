import { inBothLanguages } from '@core/content';

import { commonTexts } from './common';

export const defaultContent = inBothLanguages((t) => ({
  ...commonTexts(t),
}));

export type MessageCenterContent = typeof defaultContent.EN;

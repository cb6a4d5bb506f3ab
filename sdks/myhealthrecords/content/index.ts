import { inBothLanguages } from '@core/content';

import { downloadTexts } from './download';
import { labResultTexts } from './labResults';
import { landingTexts } from './landing';
import { listTexts } from './lists';
import { sharedTexts } from './shared';

export const defaultContent = inBothLanguages((t) => ({
  ...downloadTexts(t),
  ...labResultTexts(t),
  ...landingTexts(t),
  ...listTexts(t),
  ...sharedTexts(t),
}));

export type MyHealthRecordsContent = typeof defaultContent.EN;

import { inBothLanguages } from '@core/content';

import { commonTexts } from './common';
import { composeTexts } from './compose';
import { grievancesAppealsTexts } from './grievancesAppeals';
import { messageDetailTexts } from './messageDetail';
import { pharmacyTexts } from './pharmacy';
import { messageSubjects } from './subjects';
import { summaryTexts } from './summary';

export const defaultContent = inBothLanguages((t) => ({
  ...commonTexts(t),
  ...summaryTexts(t),
  ...pharmacyTexts(t),
  compose: composeTexts(t),
  grievancesAppeals: grievancesAppealsTexts(t),
  messageDetail: messageDetailTexts(t),
  messageSubjects: messageSubjects(t),
}));

export type MessageCenterContent = typeof defaultContent.EN;

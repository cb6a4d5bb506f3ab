import { inBothLanguages } from '@core/content';

import { commonTexts } from './common';
import { landingTexts } from './landing';
import { letterTexts } from './letters';
import { noticeTexts } from './notices';
import { planDocumentTexts } from './planDocuments';
import { taxDocumentTexts } from './taxDocuments';

export const defaultContent = inBothLanguages((t) => ({
  ...commonTexts(t),
  ...landingTexts(t),
  ...letterTexts(t),
  ...noticeTexts(t),
  ...planDocumentTexts(t),
  ...taxDocumentTexts(t),
}));

export type DocumentsContent = typeof defaultContent.EN;

import { inBothLanguages } from '@core/content';

import { blockKitTexts } from './blockKit';
import { chatTexts } from './chat';
import { liveAgentTexts } from './liveAgent';
import { modalTexts } from './modal';

export const defaultContent = inBothLanguages((t) => ({
  blockKit: blockKitTexts(t),
  chat: chatTexts(t),
  liveAgent: liveAgentTexts(t),
  modal: modalTexts(t),
}));

export type ChatbotContent = typeof defaultContent.EN;

/*
 * Gathers the texts of all chat areas into one object per language.
 */
import { inBothLanguages } from '@core/content';

import { blockKitTexts } from './blockKit';
import { chatTexts } from './chat';
import { interventionTexts } from './intervention';
import { liveAgentTexts } from './liveAgent';
import { modalTexts } from './modal';

export const defaultContent = inBothLanguages((t) => ({
  blockKit: blockKitTexts(t),
  chat: chatTexts(t),
  intervention: interventionTexts(t),
  liveAgent: liveAgentTexts(t),
  modal: modalTexts(t),
}));

/**
 * Taken from the English object, so a key added to a builder joins the type by itself.
 */
export type ChatbotContent = typeof defaultContent.EN;

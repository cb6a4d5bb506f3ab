/*
 * Assembles the style builders of this folder into the single tree that `ChatbotStyles` describes.
 * The type is inferred from the function, so it follows each change to a builder.
 */
import type { Theme } from '@core/host';

import { blockKitRendererStyles } from './blockKit';
import { chatbotNavigatorStyles, chatLoadStyles, chatStyles, generalComponentsStyles } from './chat';
import { liveAgentFooterStyles } from './liveAgent';
import { modalRendererStyles } from './modals';

/** One tree for the whole chat. Each component reads its sheet by a fixed path. */
export function defaultStyles(theme: Theme) {
  // Built before the rest, because the chat and block sheets take their shared numbers from it.
  const generalComponents = generalComponentsStyles(theme);
  const composite = { extendedStyles: { generalComponents }, theme };
  return {
    generalComponents,
    chat: chatStyles(composite),
    chatLoad: chatLoadStyles(theme),
    blockKit: blockKitRendererStyles(composite),
    liveAgent: { footer: liveAgentFooterStyles(theme) },
    modals: modalRendererStyles(theme),
    navigator: chatbotNavigatorStyles(theme),
  };
}

export type ChatbotStyles = ReturnType<typeof defaultStyles>;

/*
 * Puts chat blocks into words for a screen reader, taking the labels from the content.
 * `describeBlock` chooses by type and leaves the speaker and the list of choices to the two
 * helpers above it.
 */
import { formatLabel } from '@core/format';
import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../ChatbotContext';
import type { BlockKitItem, ChatBubbleBlock } from '../services/types';

type Content = ChatbotContextValue['content'];

const { BlockKitItemType: Type } = Chat;

export function getSpeaker({ isUser, messageType }: ChatBubbleBlock, { chat }: Content): string {
  // Asked first, so `messageType` counts only for the other side. A bubble without one is the
  // assistant's.
  if (isUser) return chat.you;
  return messageType === Chat.ChatBubbleMessageType.AGENT ? chat.agent : chat.assistant;
}

export const describeChoices = (choices: readonly { text: string }[], { chat }: Content): string =>
  formatLabel(chat.choices, { choices: choices.map(({ text }) => text).join(', ') });

/** What a screen reader says of a block of the other side when it comes in. A card is there to be read by and by. */
export function describeBlock(block: BlockKitItem, content: Content): string {
  const list = (choices: readonly { text: string }[]) => describeChoices(choices, content);
  switch (block.type) {
    case Type.CHAT_BUBBLE:
      return block.isUser ? '' : `${getSpeaker(block, content)}: ${block.text}`;
    case Type.CHAT_BUTTON:
      // Only the first page is read out: of five buttons with a page size of 3, the first three. A
      // page size of 0 becomes undefined, which makes `slice` keep them all instead of none.
      return list(block.buttons.slice(0, block.pageSize || undefined));
    case Type.BUTTON_GROUP:
      return block.sections.map(({ buttons, title }) => `${title}. ${list(buttons.buttons)}`).join('. ');
    case Type.SURVEY_QUESTION:
      return `${block.question} ${list(block.responses)}`;
    default:
      return '';
  }
}

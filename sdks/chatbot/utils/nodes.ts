/*
 * Makes the message nodes that the app itself adds to a chat, and trims nodes once their choices
 * are spent. A node is an id with a list of blocks; a `Step` turns one such list into another, and
 * `closeTurn` runs the joined steps over a whole conversation. Nodes and lists passed in are left
 * unchanged, so the results can replace earlier state. The factories take their id from the
 * caller, for which `generateNodeID` keeps the one counter.
 */
import { Chat } from '@core/models';
import { hasProp } from '@core/utils';

import type { ChatbotContent } from '../content';
import type {
  BlockKitItem,
  ChatBubbleBlock,
  ChatButtonRecord,
  ChatMarkerBlock,
  InlineAgentProfileBlock,
  MessageNode,
} from '../services/types';
import { ChatbotNavigationTag } from './navigationTags';

const { BlockKitChatButtonTypes, BlockKitItemType: Type, ChatBubbleMessageType } = Chat;

/**
 * Raised after use, so the ids run messageNode-0, messageNode-1 and so on. Resetting it would
 * repeat ids that are still in the conversation.
 */
let nodeCount = 0;

/** Unique for as long as the app runs, whoever is signed in. */
export const generateNodeID = (): string => `messageNode-${nodeCount++}`;

/** Tells the members of a union of blocks apart. */
export function isType<TBlock extends { type: string }, TType extends TBlock['type']>(
  block: TBlock | undefined,
  type: TType,
): block is Extract<TBlock, { type: TType }> {
  return hasProp(block, 'type') && block.type === type;
}

type Step = (items: BlockKitItem[]) => BlockKitItem[];

/**
 * Steps run from left to right, each on what the one before returned. With no steps the list comes
 * back as it is.
 */
export const blockKitItemPipe =
  (steps: Step[]): Step =>
  (items) =>
    steps.reduce((held, step) => step(held), items);

/** Whether the member said it. */
export const isOwn = (message?: MessageNode) =>
  message?.uiBlocks[0]?.type === Type.CHAT_BUBBLE && message.uiBlocks[0].isUser;

/**
 * The default also applies when undefined is passed, so `buildBotChatBubble` can hand on its
 * optional type unchecked.
 */
const botBubble = (text: string, messageType = ChatBubbleMessageType.BOT): ChatBubbleBlock => ({
  type: Type.CHAT_BUBBLE,
  isUser: false,
  messageType,
  text,
});

/** Buttons go with the turn that they belong to. A survey's question stays, as something the bot has said. */
export const filterOutButtons: Step = (items) =>
  items
    .filter((item) => !isType(item, Type.CHAT_BUTTON))
    .map((item) => (isType(item, Type.SURVEY_QUESTION) ? botBubble(item.question) : item));

export const filterOutButtonGroup: Step = (items) => items.filter((item) => !isType(item, Type.BUTTON_GROUP));

/**
 * The steps remove different types of block, so their order makes no difference. The bubble that
 * replaces a survey question passes through the second untouched.
 */
const withoutChoices = blockKitItemPipe([filterOutButtons, filterOutButtonGroup]);

/** The conversation as it stands once the member has answered. */
export function closeTurn(messages: MessageNode[]): MessageNode[] {
  // `flatMap` lets a node disappear by returning an empty list. A node with a bubble and buttons
  // keeps its id and the bubble; one with buttons alone is dropped, so no empty message is left
  // behind.
  return messages.flatMap((node) => {
    const uiBlocks = withoutChoices(node.uiBlocks);
    return uiBlocks.length > 0 ? [{ ...node, uiBlocks }] : [];
  });
}

/** Whether the member has had a part in the conversation. */
export const hasSpoken = (messages: MessageNode[]): boolean =>
  messages.some(({ uiBlocks }) => uiBlocks.some((block) => isType(block, Type.CHAT_BUBBLE) && block.isUser));

const node = (id: string, block: BlockKitItem): MessageNode => ({ id, uiBlocks: [block] });

/** Nodes that the app makes itself. */
export const blockKitFactory = {
  buildBotChatBubble: (id: string, text: string, messageType?: Chat.ChatBubbleMessageType) =>
    node(id, botBubble(text, messageType)),
  buildChatButton: (id: string, buttons: ChatButtonRecord[], pageSize: number) =>
    node(id, { type: Type.CHAT_BUTTON, buttons, pageSize }),
  buildChatMarker: ({ context, id }: Pick<ChatMarkerBlock, 'context'> & { id: string }) =>
    node(id, { type: Type.CHAT_MARKER, context }),
  buildInlineAgentProfile: ({ id, name, topic }: Omit<InlineAgentProfileBlock, 'type'> & { id: string }) =>
    node(id, { type: Type.INLINE_AGENT_PROFILE, name, topic }),
  // `isUser` is what `isOwn` and `hasSpoken` go by, so this node counts as the member's part in
  // the conversation.
  buildUserChatBubble: (id: string, text: string) => node(id, { type: Type.CHAT_BUBBLE, isUser: true, text }),
};

export enum ErrorTypes {
  DEFAULT = 'DEFAULT',
  LOAD = 'LOAD',
  MAX_UNANSWERED_POLLS = 'MAX_UNANSWERED_POLLS',
  UNSETTLED = 'UNSETTLED',
}

/**
 * Names the key of each text in the content's `errorNodes`. `as const` keeps the keys literal, so
 * that they are checked against the content's type.
 */
const errorTexts = {
  [ErrorTypes.DEFAULT]: 'genericError',
  [ErrorTypes.LOAD]: 'loadError',
  [ErrorTypes.MAX_UNANSWERED_POLLS]: 'maxUnansweredPollsReached',
  [ErrorTypes.UNSETTLED]: 'unsettled',
} as const;

export const nodeFactory = {
  // Text and button share one node: `closeTurn` later takes the button away and leaves the text
  // standing. The button holds a navigation tag, not a destination.
  buildErrorNode({ blockKit: { errorNodes } }: ChatbotContent, id: string, errorType: ErrorTypes): MessageNode {
    const contactUs: ChatButtonRecord = {
      text: errorNodes.contactUs,
      type: BlockKitChatButtonTypes.Navigation,
      value: ChatbotNavigationTag.GO_TO_CONTACTUS,
    };
    return {
      id,
      uiBlocks: [
        { type: Type.CHAT_BUBBLE, isUser: false, text: errorNodes[errorTexts[errorType]] },
        { type: Type.CHAT_BUTTON, buttons: [contactUs], pageSize: 1 },
      ],
    };
  },
};

import type { BlockKitItem, MessageNode } from '../../services/types';

/** A turn with more is a talk of the past, which is there at once and is not read out. */
export const LONGEST_ANSWER = 10;

interface ChatListRow {
  /** Of the turn in the conversation. */
  index: number;
  isAnswer: boolean;
  isNewest: boolean;
  nodeId: string;
  /** Within its turn. */
  position: number;
  rowKey: string;
  /** None in a turn that holds nothing the app knows. */
  uiBlock?: BlockKitItem;
}

/** A row for each block, because one turn may hold a whole talk with a representative. */
export const toRows = (messages: readonly MessageNode[]): ChatListRow[] =>
  messages.flatMap(({ id, uiBlocks }, index) => {
    const blocks = uiBlocks.length > 0 ? uiBlocks : [undefined];
    return blocks.map((uiBlock, position) => ({
      index,
      isAnswer: uiBlocks.length <= LONGEST_ANSWER,
      isNewest: index === messages.length - 1,
      nodeId: id,
      position,
      rowKey: `chatbot.blockKitItem-${id}-block-${position}`,
      uiBlock,
    }));
  });

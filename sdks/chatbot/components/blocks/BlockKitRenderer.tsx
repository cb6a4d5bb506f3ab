/*
 * Turns one block of a conversation turn into its component. The switch on the type also narrows
 * the block, so each case can hand over exactly the fields its component draws. A new block type
 * needs a case of its own, as there is no default to catch it.
 */
import { Chat } from '@core/models';

import type { BlockKitItem } from '../../services/types';
import { InlineBenefit } from '../cards/InlineBenefit';
import { InlineClaims } from '../cards/InlineClaims';
import { InlineIdCard } from '../cards/InlineIdCard';
import { MultipleInfo } from '../cards/MultipleInfo';
import { ChatBubble } from './ChatBubble';
import { ChatButton } from './ChatButton';
import { ChatMarker, type MarkerProps } from './ChatMarker';
import { ButtonGroup, SurveyQuestion } from './choices';
import { InlineAgentProfile, InlineSurveyProfile } from './profiles';

const { BlockKitItemType: Type } = Chat;

export interface BlockKitRendererProps extends MarkerProps {
  /** Of the turn in the conversation. */
  index: number;
  /**
   * Becomes the id of a ChatMarker; the other blocks do not get it.
   */
  nodeId: string;
  uiBlock: BlockKitItem;
}

/**
 * The rest holds the marker's own props, which go to ChatMarker alone. They are collected here so
 * that a change to MarkerProps needs no change in this component.
 */
export function BlockKitRenderer({ index, nodeId, uiBlock, ...marker }: BlockKitRendererProps) {
  switch (uiBlock.type) {
    case Type.CHAT_BUBBLE:
      return <ChatBubble chatBubble={uiBlock} index={index} />;
    case Type.CHAT_BUTTON:
      // Gets the list of buttons and the page size separately, not the block around them.
      return <ChatButton chatButton={uiBlock.buttons} pageSize={uiBlock.pageSize} />;
    case Type.BUTTON_GROUP:
      return <ButtonGroup buttonGroup={uiBlock} index={index} />;
    case Type.SURVEY_QUESTION:
      return <SurveyQuestion index={index} question={uiBlock} />;
    case Type.CHAT_MARKER:
      return <ChatMarker {...marker} block={uiBlock} id={nodeId} />;
    case Type.INLINE_AGENT_PROFILE:
      return <InlineAgentProfile name={uiBlock.name} topic={uiBlock.topic} />;
    case Type.INLINE_SURVEY_PROFILE:
      return <InlineSurveyProfile />;
    case Type.INLINE_BENEFITS:
      return <InlineBenefit benefit={uiBlock.benefits} />;
    case Type.INLINE_ID_CARD:
      return <InlineIdCard idCard={uiBlock.idCard} />;
    case Type.INLINE_CLAIMS:
      return <InlineClaims block={uiBlock} />;
    case Type.MULTIPLE_INFO:
      return <MultipleInfo items={uiBlock.items} />;
  }
}

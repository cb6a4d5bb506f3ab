/*
 * Keeps which face of an ID card is shown, starting with the front, and builds the handlers for
 * its link and its enlarged view.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../../ChatbotContext';
import type { ChatIdCard } from '../../services/types';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';
import { generateNodeID } from '../../utils/nodes';

export function useInlineIdCard({ canFollowTag, setState, tagNavigation }: ChatbotContextValue, idCard: ChatIdCard) {
  const [showingFront, setShowingFront] = useState(true);
  useAnalyticsOnFocus({ tag: CHATBOT_ANALYTIC_TAGS.idCard.state.DISPLAYED });
  const { more } = idCard;

  return {
    onMorePress: more && canFollowTag(more.url) ? () => void tagNavigation(more.url, more.params) : undefined,
    // Opens the enlarged view by writing a modal to the chatbot state. Only the card is passed
    // along, not the face shown here.
    onOpenPress: () =>
      setState({ modal: { id: generateNodeID(), uiBlock: { idCard, type: Chat.BlockKitModalType.ID_CARD_DISPLAY } } }),
    setShowingFront,
    showingFront,
  };
}

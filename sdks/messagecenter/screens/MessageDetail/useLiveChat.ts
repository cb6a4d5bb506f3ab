/*
 * Decides on a press whether the member is taken to the chat or told its hours. The hours are
 * asked for anew with each press, and the first topic in the answer counts. If it is open the app
 * links to the chatbot, otherwise the drawer opens with the schedule.
 */
import { useState } from 'react';

import { showErrorModal } from '@core/events';
import { formatLabel } from '@core/format';
import { AppUrl } from '@core/models';

import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';

const TOPIC = 'COP';

export function useLiveChat(ruleId: string) {
  const { chatHoursService, content, logger, metrics, navigation, navigationHandler, styles } =
    useMessageCenterContext();
  const [chatHours, setChatHours] = useState<string[]>([]);
  const [isClosedDrawerVisible, setIsClosedDrawerVisible] = useState(false);

  async function onLiveChatPress() {
    metrics.trackAction(formatLabel(MESSAGE_CENTER_TAGS.ACTIONS.MESSAGE_COP_CLICK_TO_CHAT, { careGapRuleId: ruleId }));
    try {
      // An answer without topics is thrown as an error, so it ends in the same log entry and modal
      // as a failed request.
      const [topic] = (await chatHoursService.getChatHours(TOPIC)).topics;
      if (!topic) throw new Error('The chat hours name no topic');
      // The member may have gone elsewhere meanwhile.
      if (!navigation.isFocused()) return;
      // Set before the drawer is made visible, so that it opens with the hours just fetched.
      setChatHours(topic.scheduleDescription);
      if (topic.chatOpen)
        navigationHandler.linkTo({ action: AppUrl.CHATBOT, params: { livePerson: true, topic: TOPIC } });
      else setIsClosedDrawerVisible(true);
    } catch (error) {
      logger.error('Failed to load the chat hours', { error });
      showErrorModal();
    }
  }

  return {
    closedDrawer: { chatHours, onClose: () => setIsClosedDrawerVisible(false), visible: isClosedDrawerVisible },
    content: content.messageDetail.careOpportunity,
    onLiveChatPress: () => void onLiveChatPress(),
    styles,
  };
}

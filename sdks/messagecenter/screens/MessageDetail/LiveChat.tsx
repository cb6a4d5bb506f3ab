import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { AppUrl } from '@core/models';
import { Button, Drawer, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';
import { showErrorModal } from '../../utils';

const TOPIC = 'COP';

/** Leads from a care opportunity to an agent, or tells when one can be reached. */
export function LiveChat({ ruleId }: { ruleId: string }) {
  const { chatHoursService, content, logger, metrics, navigationHandler, styles } = useMessageCenterContextOnly();
  const [chatHours, setChatHours] = useState<string[]>([]);
  const [isClosedDrawerVisible, setIsClosedDrawerVisible] = useState(false);
  const { careOpportunity, chatHoursDrawer } = content.messageDetail;

  async function onLiveChatPress() {
    metrics.trackAction(formatLabel(MESSAGE_CENTER_TAGS.ACTIONS.MESSAGE_COP_CLICK_TO_CHAT, { careGapRuleId: ruleId }));
    try {
      const [topic] = (await chatHoursService.getChatHours(TOPIC)).topics;
      if (!topic) throw new Error('The chat hours name no topic');
      setChatHours(topic.scheduleDescription);
      if (topic.chatOpen)
        navigationHandler.linkTo({ action: AppUrl.CHATBOT, params: { livePerson: true, topic: TOPIC } });
      else setIsClosedDrawerVisible(true);
    } catch (error) {
      logger.error('Failed to load the chat hours', { error });
      showErrorModal();
    }
  }

  const close = () => setIsClosedDrawerVisible(false);
  const tryLater = {
    onPress: close,
    testID: 'messageCenter.messageDetail.message.chatHoursClosedDrawer.tryLaterButton',
    title: chatHoursDrawer.tryLater,
  };
  return (
    <View style={styles.page.section}>
      <Text style={styles.careGapDisposition.contact}>{careOpportunity.contact}</Text>
      <Button inverted onPress={() => void onLiveChatPress()} title={careOpportunity.liveChat} />
      <Drawer
        buttons={[tryLater]}
        onRequestClose={close}
        title={chatHoursDrawer.drawerTitle}
        visible={isClosedDrawerVisible}
      >
        <View style={styles.page.section}>
          <Text h5>{chatHoursDrawer.closed}</Text>
          {chatHours.map((line, index) => (
            <Text key={index}>{line}</Text>
          ))}
        </View>
      </Drawer>
    </View>
  );
}

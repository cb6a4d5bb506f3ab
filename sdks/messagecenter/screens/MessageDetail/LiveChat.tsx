import { View } from 'react-native';

import { Button, Text } from '@ui';

import { ChatHoursClosedDrawer } from './ChatHoursClosedDrawer';
import { useLiveChat } from './useLiveChat';

/** Leads from a care opportunity to an agent, or tells when one can be reached. */
export function LiveChat({ ruleId }: { ruleId: string }) {
  const { closedDrawer, content, onLiveChatPress, styles } = useLiveChat(ruleId);

  return (
    <View style={styles.page.section}>
      <Text style={styles.careGapDisposition.contact}>{content.contact}</Text>
      <Button inverted onPress={onLiveChatPress} title={content.liveChat} />
      <ChatHoursClosedDrawer {...closedDrawer} />
    </View>
  );
}

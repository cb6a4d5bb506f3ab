/*
 * Shows a help heading with a link to a live agent, or nothing when the hook says that chat is not
 * offered. The hook also supplies what the press does.
 */
import { Icon } from '@core/models';
import { Link, Text } from '@ui';

import { useReroRaroLiveChat } from './useReroRaroLiveChat';

export function ReroRaroLiveChat() {
  const { content, getIconNode, isOffered, onLiveAgentPress, styles } = useReroRaroLiveChat();
  if (!isOffered) return null;

  return (
    <>
      <Text h5 role="heading" style={styles.text}>
        {content.needHelp}
      </Text>
      <Link
        icon={getIconNode(Icon.CHAT)}
        iconEnd
        label={content.liveAgent}
        onPress={onLiveAgentPress}
        styles={styles.link}
        testID="liveChatLink"
      />
    </>
  );
}

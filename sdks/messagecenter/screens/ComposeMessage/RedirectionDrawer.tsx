/*
 * Shows a drawer that explains where a subject is dealt with and offers buttons that lead there.
 * Each button starts by hiding the drawer through `isClosing`, while `onClosed` is handed to the
 * drawer as its `onHide`, apart from the press itself.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';
import { Drawer, Text } from '@ui';

import { Screen } from '../../contract';
import { useMessageCenterContext } from '../../MessageCenterContext';
import type { SubjectRedirection } from './subjects';

interface RedirectionDrawerProps {
  onClosed: () => void;
  redirection: SubjectRedirection;
  visible: boolean;
}

export function RedirectionDrawer({ onClosed, redirection, visible }: RedirectionDrawerProps) {
  const { content, navigation, navigationHandler, styles } = useMessageCenterContext();
  // `visible` belongs to the caller, so this flag lets a press hide the drawer without waiting for
  // it. Nothing here sets it back to false: showing the drawer again takes a fresh mount.
  const [isClosing, setIsClosing] = useState(false);
  const { destination, isUnsupported, message, primaryButton, title } = redirection;
  const close = () => setIsClosing(true);

  function open(action: string) {
    close();
    // Only this destination is opened as a screen; the others go through the link handler.
    if (action === Screen.GRIEVANCE_APPEAL_OVERVIEW) navigation.navigate(Screen.GRIEVANCE_APPEAL_OVERVIEW);
    else navigationHandler.linkTo({ action, backToPrevious: true });
  }

  const liveChat = { inverted: true, onPress: () => open(AppUrl.CHATBOT), title: content.compose.liveChatButton };
  const buttons = [
    { onPress: () => open(destination), title: primaryButton },
    ...(isUnsupported && navigationHandler.canLinkTo(AppUrl.CHATBOT) ? [liveChat] : []),
    { inverted: true, onPress: close, title: content.compose.closeButton },
  ];
  return (
    <Drawer buttons={buttons} onHide={onClosed} onRequestClose={close} title={title} visible={visible && !isClosing}>
      <Text style={styles.page.section}>{message}</Text>
    </Drawer>
  );
}

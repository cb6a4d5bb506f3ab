import { useState } from 'react';

import type { MessageCenter } from '@core/models';
import { Drawer, Text, Touchable } from '@ui';

import type { MessageSummary } from '../../contract';
import { useMessageActions } from '../../hooks/useMessageActions';
import { useMessageCenterContext } from '../../MessageCenterContext';

interface MessageActionsDrawerProps {
  folder: MessageCenter.FolderType;
  /** The drawer is open while there is one. */
  message?: MessageSummary;
  onClose: () => void;
  onStatusChange: (message: MessageSummary, status: MessageCenter.MessageStatus) => void;
}

/** The actions of a swipe, for those who do not swipe. */
export function MessageActionsDrawer({ folder, message, onClose, onStatusChange }: MessageActionsDrawerProps) {
  const { getIcon, styles } = useMessageCenterContext('drawer');
  // The last message stays in view while the drawer slides away.
  const [shown, setShown] = useState(message);
  if (message && message !== shown) setShown(message);
  const actions = useMessageActions(folder, Boolean(shown?.flagged));

  function onActionPress(status: MessageCenter.MessageStatus) {
    onClose();
    if (message) onStatusChange(message, status);
  }

  return (
    <Drawer
      onRequestClose={onClose}
      testID="messageCenter.messageActions"
      title={shown?.subject}
      visible={message !== undefined}
    >
      {actions.map(({ iconName, status, title }) => (
        <Touchable key={status} onPress={() => onActionPress(status)} style={styles.folder}>
          {getIcon(iconName, { style: styles.icon })}
          <Text style={styles.name}>{title}</Text>
        </Touchable>
      ))}
    </Drawer>
  );
}

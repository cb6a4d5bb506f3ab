import { useState } from 'react';

import { Popup } from '@ui';

import { useScopedDashboardContext } from '../../DashboardContext';
import { useActionItemsContext } from './ActionItemsContext';

function useDismissActionItemPopup() {
  const { content, logger } = useScopedDashboardContext('actionItems');
  const { itemToRemove, onRemovalEnd, removeActionItem } = useActionItemsContext();
  const [status, setStatus] = useState<'asking' | 'removing' | 'failed'>('asking');

  function close() {
    setStatus('asking');
    onRemovalEnd();
  }

  async function remove() {
    if (!itemToRemove) return;
    setStatus('removing');
    try {
      await removeActionItem(itemToRemove);
      close();
    } catch (error) {
      logger.error('Failed to remove an action item', { error });
      setStatus('failed');
    }
  }

  return {
    content,
    errorPopupVisible: status === 'failed',
    isLoading: status === 'removing',
    onDismiss: () => status !== 'removing' && close(),
    onRemovePress: () => void remove(),
    visible: itemToRemove !== undefined,
  };
}

export function DismissActionItemPopup() {
  const { content, errorPopupVisible, isLoading, onDismiss, onRemovePress, visible } = useDismissActionItemPopup();

  if (errorPopupVisible) {
    const { button, message, title } = content.dismissActionItemErrorPopup;
    const buttons = [{ onPress: onDismiss, text: button }];
    return <Popup key="error" buttons={buttons} message={message} onRequestClose={onDismiss} title={title} visible />;
  }

  const { cancel, remove, subtitle, title } = content.dismissActionItemPopup;
  return (
    <Popup
      buttons={[
        {
          disabled: isLoading,
          onPress: onDismiss,
          style: 'cancel',
          testID: 'dashboard.actionItem.cancel',
          text: cancel,
        },
        { loading: isLoading, onPress: onRemovePress, testID: 'dashboard.actionItem.remove', text: remove },
      ]}
      message={subtitle}
      onRequestClose={onDismiss}
      title={title}
      visible={visible}
    />
  );
}

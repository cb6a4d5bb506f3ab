import { useState } from 'react';

import { useDashboardContext } from '../../DashboardContext';
import { useActionItemsContext } from './ActionItemsContext';

export function useDismissActionItemPopup() {
  const { content, logger } = useDashboardContext('actionItems');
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

/*
 * Holds the selected tab and the drawer of the tabs screen, over the full care gap lists from
 * `useCareGapResults`. The list shown follows from the tab's name: `archived` reads
 * `archivedMessages`.
 */
import { useState } from 'react';

import { useCareGapContext } from '../../CareGapContext';
import { type CareGapAction, useCareGapResults } from '../../hooks/useCareGapResults';
import type { CareGapMessage } from '../../services/types';
import type { CareGapTab } from './tabs';

export function useCareGapMessageResult() {
  const { careGapService } = useCareGapContext();
  const [selectedTab, onTabSelect] = useState<CareGapTab>('available');
  // The message outlasts `isOpen`, so that the drawer is not empty while it slides away.
  const [drawer, setDrawer] = useState<{ isOpen: boolean; message?: CareGapMessage }>({ isOpen: false });
  const { careGapMessages, isBusy, onItemPress } = useCareGapResults(careGapService.getCareGapMessages);
  const closeDrawer = () => setDrawer(({ message }) => ({ isOpen: false, message }));

  return {
    closeDrawer,
    drawer,
    isBusy,
    messages: careGapMessages.messageInfo[`${selectedTab}Messages`],
    onAction(message: CareGapMessage, action: CareGapAction) {
      // Closes without waiting for the update, and a failed update does not open the drawer again.
      // After a swipe on a row it is shut already, and this changes nothing visible.
      closeDrawer();
      onItemPress(message, action);
    },
    onTabSelect,
    openDrawer: (message: CareGapMessage) => setDrawer({ isOpen: true, message }),
    selectedTab,
  };
}

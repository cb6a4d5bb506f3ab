import type { ReactNode } from 'react';

import { ActivityArea } from '@platform/activityArea';
import { Popup } from '@ui';

import { countdownMessage } from './countdownMessage';
import { useActivityMonitor } from './useActivityMonitor';

/** Warns a member who has stopped using the app, and then signs them out. */
export function ActivityMonitor({ children }: { children: ReactNode }) {
  const { buttons, labels, showAlert, stayActive, timeToLogout } = useActivityMonitor();
  return (
    <>
      <Popup
        buttons={buttons}
        message={countdownMessage(timeToLogout, labels)}
        onRequestClose={stayActive}
        testID="activityMonitor.popup"
        title={labels.title}
        visible={showAlert}
      />
      <ActivityArea onActivity={stayActive}>{children}</ActivityArea>
    </>
  );
}

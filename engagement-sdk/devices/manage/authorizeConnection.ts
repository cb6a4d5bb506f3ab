import { onMemberChange } from '@core/lifecycle';
import { listenOnLoopback } from '@platform/loopback';

import { EngagementRoutes } from '../../contract';
import type { Engagement } from '../../core/Engagement';
import type { Connection } from '../data/connections';

/** The vendor's page is open, and the app waits for it to send the member back. */
export interface ConnectTarget {
  /** Gives the wait up. */
  close: () => void;
  connection: Connection;
  port: number;
  url: string;
}

/** Starts to connect a device. The vendor's page ends with a visit to the app's own port. */
export async function authorizeConnection(
  viewModel: { deviceWasAdded: (connection: Connection) => Promise<void> },
  connection: Connection,
  setConnectTarget: (target?: ConnectTarget) => void,
  navigate: Engagement['navigate'],
): Promise<void> {
  const { connectUrl, isSpecial, type } = connection;
  if (isSpecial) {
    navigate(EngagementRoutes.MANAGE_DEVICE_ADD_SPECIAL, { params: { deviceType: type } });
    return;
  }
  if (!connectUrl) return;

  const listener = await listenOnLoopback(() => {
    forget();
    setConnectTarget(undefined);
    void viewModel.deviceWasAdded(connection);
  });
  const forget = onMemberChange(() => listener.close());
  const close = () => {
    forget();
    listener.close();
  };
  setConnectTarget({ close, connection, port: listener.port, url: connectUrl });
}

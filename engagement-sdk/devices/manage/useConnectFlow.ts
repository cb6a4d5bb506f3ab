/*
 * Runs the linking of one outside device and tells the screen what to show for it. connect hands
 * follow to authorizeConnection, which supplies the target holding the page to open. That page
 * goes to the screen as page, or to the phone's browser for the types that insist on one, and then
 * inBrowser names the connection instead.
 */
import { useEffect, useRef, useState } from 'react';

import { openOutside } from '@core/device';
import { consoleLog } from '@core/utils';
import { outsideUrl } from '@platform/settings';

import { useNavigate } from '../../core/hooks';
import { urlWithRedirect } from '../../utils/addresses';
import type { Connection } from '../data/connections';
import type { AddRemoveDeviceViewModel } from './AddRemoveDeviceViewModel';
import { authorizeConnection, type ConnectTarget } from './authorizeConnection';

/** Their pages refuse to be shown inside an app. */
const ONLY_IN_BROWSER = ['fitbit'];

const getPage = ({ port, url }: ConnectTarget) => urlWithRedirect(url, `http://127.0.0.1:${port}/`);

/** One connection at a time. Leaving its page, or the screen, gives it up. */
export function useConnectFlow(viewModel: AddRemoveDeviceViewModel) {
  const [target, setTarget] = useState<ConnectTarget>();
  // Kept beside the state because follow and the cleanup may run from an older render, where
  // target would be out of date.
  const open = useRef<ConnectTarget>(undefined);
  const isGone = useRef(false);
  const navigate = useNavigate();

  const follow = (next?: ConnectTarget) => {
    // A second press may have been quicker than the first one's page.
    if (next) open.current?.close();
    open.current = next;
    setTarget(next);
    if (isGone.current) next?.close();
    else if (next && ONLY_IN_BROWSER.includes(next.connection.type)) openOutside(outsideUrl(getPage(next)));
  };

  useEffect(() => {
    // React may run an effect again after its cleanup, as Strict Mode does in development.
    isGone.current = false;
    return () => {
      isGone.current = true;
      open.current?.close();
    };
  }, []);

  return {
    abandon() {
      // follow closes the old target only when a new one replaces it.
      open.current?.close();
      follow(undefined);
    },
    connect(connection: Connection) {
      authorizeConnection(viewModel, connection, follow, navigate).catch((error: unknown) =>
        consoleLog.warn('An error occurred with the server', error),
      );
    },
    inBrowser: target && ONLY_IN_BROWSER.includes(target.connection.type) ? target.connection : undefined,
    page: target && !ONLY_IN_BROWSER.includes(target.connection.type) ? getPage(target) : undefined,
  };
}

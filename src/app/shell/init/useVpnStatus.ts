/*
 * Asks for the VPN state on mount and again whenever the app turns active; a failed check is
 * logged and leaves the last answer, false at first, in place.
 */
import { useEffect, useState } from 'react';

import { consoleLog } from '@core/utils';
import { appState } from '@platform/appState';
import { network } from '@platform/network';

export function useVpnStatus(): { vpnStatus: boolean } {
  const [vpnStatus, setVpnStatus] = useState(false);

  useEffect(() => {
    const check = () =>
      network
        .isVPNConnected()
        .then(setVpnStatus, (error: unknown) => consoleLog.error('Error checking VPN status', error));
    void check();
    return appState.onChange((activity) => {
      if (activity === 'active') void check();
    });
  }, []);

  return { vpnStatus };
}

import NetInfo, { NetInfoStateType, type NetInfoState } from '@react-native-community/netinfo';

import { outsideUrl, ownUrl } from '../settings';
import type { Network, NetworkState } from './types';

export type { NetworkState };

// An iPhone cannot tell a network that leads nowhere, so the library asks a server. Any answer will do.
NetInfo.configure({ reachabilityUrl: outsideUrl(ownUrl('/')), reachabilityTest: async () => true });

function toNetworkState(state: NetInfoState): NetworkState {
  if (state.isConnected === false) return { isConnected: false, type: 'none' };
  const connection = { isConnected: true, isInternetReachable: state.isInternetReachable ?? undefined };
  if (state.type === NetInfoStateType.cellular) {
    return { ...connection, type: 'cellular', cellularGeneration: state.details.cellularGeneration ?? undefined };
  }
  return { ...connection, type: state.type === NetInfoStateType.wifi ? 'wifi' : 'other' };
}

export const network: Network = {
  getState: async () => toNetworkState(await NetInfo.fetch()),
  onChange: (listener) => NetInfo.addEventListener((state) => listener(toNetworkState(state))),
  // Only Android names a VPN as the kind of connection.
  isVPNConnected: async () => (await NetInfo.refresh()).type === NetInfoStateType.vpn,
};

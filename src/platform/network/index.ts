import NetInfo, { NetInfoStateType, type NetInfoState } from '@react-native-community/netinfo';

import type { Network, NetworkState } from './types';

export type { NetworkState };

function toNetworkState(state: NetInfoState): NetworkState {
  if (state.isConnected === false) return { isConnected: false, type: 'none' };
  if (state.type === NetInfoStateType.cellular) {
    return { isConnected: true, type: 'cellular', cellularGeneration: state.details.cellularGeneration ?? undefined };
  }
  return { isConnected: true, type: state.type === NetInfoStateType.wifi ? 'wifi' : 'other' };
}

export const network: Network = {
  getState: async () => toNetworkState(await NetInfo.fetch()),
  onChange: (listener) => NetInfo.addEventListener((state) => listener(toNetworkState(state))),
  // Only Android names a VPN as the kind of connection.
  isVPNConnected: async () => (await NetInfo.refresh()).type === NetInfoStateType.vpn,
};

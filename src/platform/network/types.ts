/*
 * The contract for the network: a one-off read, a subscription that hands back its own cancel
 * function, and a VPN check.
 */
import type { Unsubscribe } from '../emitter';

export interface NetworkState {
  isConnected: boolean;
  /** Absent until the system has found out. */
  isInternetReachable?: boolean;
  type: 'wifi' | 'cellular' | 'other' | 'none';
  cellularGeneration?: '2g' | '3g' | '4g' | '5g';
}

export interface Network {
  getState(): Promise<NetworkState>;
  onChange(listener: (state: NetworkState) => void): Unsubscribe;
  isVPNConnected(): Promise<boolean>;
}

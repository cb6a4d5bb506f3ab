/*
 * Answers from the browser's own online flag, and takes the VPN answer from the simulated device.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { Network, NetworkState } from './types';

const currentState = (): NetworkState => ({ isConnected: navigator.onLine, type: navigator.onLine ? 'wifi' : 'none' });

export const network: Network = {
  getState: async () => currentState(),
  onChange(listener) {
    const subscription = new AbortController();
    for (const event of ['online', 'offline']) {
      // Both listeners share one abort signal, so the single abort in the returned function
      // removes them together.
      window.addEventListener(event, () => listener(currentState()), { signal: subscription.signal });
    }
    return () => subscription.abort();
  },
  isVPNConnected: async () => simulatedDevice().vpn,
};

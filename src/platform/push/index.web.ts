/*
 * Plays the push service in a browser: notifications come from simulatedPush, and channel and
 * badge calls are only recorded.
 */
import { device } from '../device';
import { recordCall } from '../recorder';
import { simulatedPush } from './simulatedPush';
import type { Push } from './types';

export const push: Push = {
  async createChannel(channel) {
    recordCall('push', 'createChannel', channel);
    return true;
  },
  configure({ onToken, onNotification }) {
    simulatedPush.subscribe(onNotification);
    // The token arrives after configure has returned; an id of `7f` gives `local-7f`.
    void device.getUniqueId().then((id) => onToken(`local-${id}`));
  },
  getInitialNotification: async () => undefined,
  setBadgeCount: async (count) => recordCall('push', 'setBadgeCount', count),
};

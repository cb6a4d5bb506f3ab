import { recordCall } from '../recorder';
import type { Pinning } from './types';

// A browser checks certificates itself and gives a page no say.
export const pinning: Pinning = {
  initialize: async (options) => recordCall('pinning', 'initialize', options),
  disable: async () => recordCall('pinning', 'disable'),
  onFailure: () => () => {},
};

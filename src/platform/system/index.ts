import { isWebPage, os } from './os';
import type { OperatingSystem } from './types';

export type { OperatingSystem };

export const system = {
  /** A browser acts as one of the two. */
  get os(): OperatingSystem {
    return os;
  },
  get isAndroid() {
    return os === 'android';
  },
  get isIOS() {
    return os === 'ios';
  },
  /** True for a browser only if the simulated device says that it acts as a web page, not as a phone. */
  get isWebPage() {
    return isWebPage;
  },
  select<T>(choices: Record<OperatingSystem, T>): T {
    return choices[os];
  },
};

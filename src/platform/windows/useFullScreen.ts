import { use, useEffect, useState } from 'react';

import { system } from '../system';
import { InWindow } from './InWindow';
import { type Layer, register } from './register';

/**
 * For what the system can enlarge to the whole screen. On iOS that must not happen in a window: if ours closed beneath it,
 * the app would take no more touches.
 */
export function useFullScreen() {
  const isInWindow = use(InWindow);
  const [layer] = useState<Layer>(() => ({ isLeaving: false, kind: 'systemScreen' }));
  useEffect(() => () => void register.remove(layer), [layer]);
  return {
    isAllowed: !(system.isIOS && isInWindow),
    onEnter: () => register.add(layer),
    onExit: () => void register.remove(layer),
  };
}

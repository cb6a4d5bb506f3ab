import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import type { Unsubscribe } from '../emitter';
import { system } from '../system';
import { type Layer, register } from './register';

type Place = 'alone' | 'over' | 'waiting';

function findPlace(): Place {
  const { layers } = register;
  if (layers.length === 0) return 'alone';
  // On iOS a window that opens while another one closes is never shown.
  return system.isIOS && layers.every(({ isLeaving }) => isLeaving) ? 'waiting' : 'over';
}

/** Calls back as soon as a window can open. For a window's own animation, which would else end before it is seen. */
export const whenWindowsOpen = (callback: () => void): Unsubscribe =>
  register.when(() => findPlace() !== 'waiting', callback);

/** Enters a window of ours into the register, as soon as it can open, and tells how it does. */
export function useWindow(label: string | undefined, isLeaving: boolean) {
  const [layer] = useState<Layer>(() => ({ isLeaving: false, kind: 'window' }));
  // On iOS the window that makes way for this one may only now begin to close.
  const [place, setPlace] = useState(() => (system.isIOS ? 'waiting' : findPlace()));
  const isCovered = useSyncExternalStore(
    register.onChange,
    () => register.layers.includes(layer) && register.layers.at(-1) !== layer,
  );

  useLayoutEffect(() => {
    function canOpen() {
      // Another window may have opened, or begun to close, since this one was drawn.
      const now = findPlace();
      setPlace(now);
      return now !== 'waiting';
    }
    const stopWaiting = register.when(canOpen, () => register.add(layer));
    return () => {
      stopWaiting();
      void register.remove(layer);
    };
  }, [layer]);

  useLayoutEffect(() => register.update(layer, { isLeaving, label }), [isLeaving, label, layer]);

  return { isCovered, place };
}

import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { system } from '../system';
import { type Layer, register } from './register';

interface OpenWindow {
  isFirst: boolean;
  layer: Layer;
}

// On iOS a window that opens while another one closes is never shown.
const canOpen = () =>
  !system.isIOS || register.layers.length === 0 || register.layers.some(({ isLeaving }) => !isLeaving);

/** Enters a window of ours into the register, as soon as it can open. */
export function useWindow(label: string | undefined, isLeaving: boolean) {
  const [opened, setOpened] = useState<OpenWindow>();
  const isCovered = useSyncExternalStore(register.onChange, () => register.layers.at(-1) !== opened?.layer);

  useLayoutEffect(() => {
    let layer: Layer | undefined;
    const stopWaiting = register.when(canOpen, () => {
      const isFirst = register.layers.length === 0;
      layer = register.add({ isLeaving: false, kind: 'window' });
      setOpened({ isFirst, layer });
    });
    return () => {
      stopWaiting();
      if (layer) void register.remove(layer);
    };
  }, []);

  useLayoutEffect(() => {
    if (opened) register.update(opened.layer, { isLeaving, label });
  }, [isLeaving, label, opened]);

  return { isCovered, isFirst: opened?.isFirst, isOpen: opened !== undefined };
}

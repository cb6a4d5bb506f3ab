import { useEffect, useEffectEvent, useState } from 'react';
import { Modal } from 'react-native';

import { onBackPress } from './backButton';
import type { ModalWindowProps } from './modalWindow';

/** How to tell each open window that it is covered, the top one last. */
let windows: ((covered: boolean) => void)[] = [];

function setWindows(next: typeof windows) {
  windows = next;
  next.forEach((setCovered, index) => setCovered(index < next.length - 1));
}

export function ModalWindow({ children, label, onRequestClose }: ModalWindowProps) {
  const [covered, setCovered] = useState(false);
  useEffect(() => {
    setWindows([...windows, setCovered]);
    return () => setWindows(windows.filter((entry) => entry !== setCovered));
  }, []);

  // On Android an open window takes the back button before any screen can.
  const onBack = useEffectEvent(() => {
    onRequestClose();
    return true;
  });
  useEffect(() => onBackPress(() => onBack()), []);

  return (
    <Modal aria-hidden={covered} aria-label={label} onRequestClose={onRequestClose} transparent>
      {children}
    </Modal>
  );
}

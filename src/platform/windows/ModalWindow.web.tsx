import { useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';

import { onBackPress } from '../backButton';
import { InWindow } from './InWindow';
import type { ModalWindowProps } from './types';
import { useWindow } from './useWindow';

export function ModalWindow({ children, label, leaving = false, onRequestClose }: ModalWindowProps) {
  const { isCovered, place } = useWindow(label, leaving);
  const isOpen = place !== 'waiting';

  // On Android an open window takes the back button before any screen can.
  const onBack = useEffectEvent(() => {
    onRequestClose();
    return true;
  });
  useEffect(() => (isOpen ? onBackPress(() => onBack()) : undefined), [isOpen]);
  if (!isOpen) return null;

  return (
    <Modal aria-hidden={isCovered} aria-label={label} onRequestClose={onRequestClose} transparent>
      <InWindow value>{children}</InWindow>
    </Modal>
  );
}

import { useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';

import { onBackPress } from '../backButton';
import type { ModalWindowProps } from './types';
import { useWindow } from './useWindow';

export function ModalWindow({ children, label, leaving = false, onRequestClose }: ModalWindowProps) {
  const { isCovered, isOpen } = useWindow(label, leaving);

  // On Android an open window takes the back button before any screen can.
  const onBack = useEffectEvent(() => {
    onRequestClose();
    return true;
  });
  useEffect(() => (isOpen ? onBackPress(() => onBack()) : undefined), [isOpen]);
  if (!isOpen) return null;

  return (
    <Modal aria-hidden={isCovered} aria-label={label} onRequestClose={onRequestClose} transparent>
      {children}
    </Modal>
  );
}

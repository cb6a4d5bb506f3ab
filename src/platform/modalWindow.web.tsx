import { Modal, useWindowDimensions, View } from 'react-native';

import type { ModalWindowProps } from './modalWindow';

export const hasNativeDriver = false;

export function ModalWindow({ children, label, onRequestClose }: ModalWindowProps) {
  // A modal is attached to the page, while on a wide window the app fills only a part of it.
  const page = useWindowDimensions();
  const { height, left, top, width } = document.getElementById('root')?.getBoundingClientRect() ?? {
    ...page,
    left: 0,
    top: 0,
  };

  return (
    <Modal aria-label={label} onRequestClose={onRequestClose} transparent>
      <View style={{ height, left, overflow: 'hidden', position: 'absolute', top, width }}>{children}</View>
    </Modal>
  );
}

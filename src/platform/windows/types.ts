import type { ReactNode } from 'react';

/** A transparent window above the app, open for as long as it is mounted. */
export interface ModalWindowProps {
  children: ReactNode;
  label?: string;
  /** It is still drawn, but only to slide or fade away. */
  leaving?: boolean;
  /** The system's way out: the back button, the escape gesture or the Escape key. */
  onRequestClose: () => void;
}

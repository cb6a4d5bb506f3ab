export { ModalWindow } from './ModalWindow';
export { noteTouch } from './systemScreen';
export { whenWindowsOpen } from './useWindow';

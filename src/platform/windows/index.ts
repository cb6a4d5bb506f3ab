export { ModalWindow } from './ModalWindow';
export { noteTouch } from './systemScreen';
export { whenUncovered } from './whenUncovered';
export { whenWindowsOpen } from './useWindow';

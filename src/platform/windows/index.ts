export { ModalWindow } from './ModalWindow';
export { noteTouch } from './systemScreen';

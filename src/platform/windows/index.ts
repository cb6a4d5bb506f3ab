export { InCoveredScreen } from './InWindow';
export { ModalWindow } from './ModalWindow';
export { giveUpWaitingScreens, noteTouch } from './systemScreen';
export { whenUncovered } from './whenUncovered';
export { whenWindowsOpen } from './useWindow';

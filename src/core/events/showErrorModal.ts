import { eventBus } from './eventBus';
import { CommonModalEvent } from './eventNames';

/** The app's general "something went wrong" popup, for a failure that has no place on its screen. */
export function showErrorModal(): void {
  eventBus.emit(CommonModalEvent.SHOW, { preset: 'error' });
}

import type { Unsubscribe } from '../emitter';

export interface BackButton {
  /** The newest listener is asked first. One that answers true consumes the press; otherwise the system gets it. */
  onPress(listener: () => boolean): Unsubscribe;
}

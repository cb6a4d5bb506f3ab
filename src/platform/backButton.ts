import { BackHandler } from 'react-native';

import type { Unsubscribe } from './emitter';

/** Android's back button, played in a browser by the browser's own. The newest listener to answer true takes it. */
export function onBackPress(listener: () => boolean): Unsubscribe {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

import { CommonModalEvent, eventBus } from '@core/events';

import { useAuthContext } from '../AuthContext';

/** For a login that can't be taken up again. The login screen, to which it leads, ends its session. */
export function useEndInterruptedLogin() {
  const { navigation } = useAuthContext();
  return (reason: 'sessionExpired' | 'sessionTimeout') => {
    if (!navigation.isFocused()) return;
    navigation.popToTop();
    eventBus.emit(CommonModalEvent.SHOW, { preset: reason });
  };
}

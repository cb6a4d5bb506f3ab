import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { AuthEvent, eventBus } from '@core/events';
import { showAlert } from '@platform/alert';
import { onBackPress } from '@platform/backButton';

import type { TavrinContextValue } from '../state';

/** Android's back button goes back while it can; at the signed-in root it asks before signing out. */
export function useBackButtonHandler(
  navigationRef: NavigationContainerRefWithCurrent<ParamListBase>,
  { appState, businessContext, content }: TavrinContextValue,
): void {
  const onPress = useEffectEvent(() => {
    if (!navigationRef.isReady()) return false;
    if (navigationRef.canGoBack()) {
      navigationRef.goBack();
      return true;
    }
    if (!appState.loggedIn) return false;

    const { title, body, confirm, cancel } = content.confirmLogout;
    const signOut = () => {
      businessContext.logger.warn('logout by user (back button)', { session: true, remote: true });
      eventBus.emit(AuthEvent.LOGOUT, { userInteraction: true });
    };
    showAlert(title, body, [
      { text: cancel, style: 'cancel' },
      { text: confirm, style: 'default', onPress: signOut },
    ]);
    return true;
  });

  // Registered once, so that a screen's own, newer listener is always asked first.
  useEffect(() => onBackPress(() => onPress()), []);
}

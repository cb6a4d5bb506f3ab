import { useState } from 'react';

import { initialPopupParams, type PopupParams } from '@core/models';

import { useAuthContext } from '../AuthContext';
import { Screen } from '../navigation/routes';

/** The state of an `ErrorPopup`. Its buttons close it, unless they are given something else to do. */
export function useErrorPopup() {
  const { content, navigation } = useAuthContext();
  const [popupParams, setPopupParams] = useState(initialPopupParams);

  // The texts stay, so that the popup does not empty while it fades.
  const close = () => setPopupParams((params) => ({ ...params, isVisible: false }));

  function open(params: Partial<PopupParams>) {
    const closing = { onClosePress: close, onPrimaryPress: close, onSecondaryPress: close };
    setPopupParams({ ...initialPopupParams, ...closing, ...params, isVisible: true });
  }

  /**
   * Nobody has looked at what the member has sent, so it is not blamed. Where no form stands behind the popup, closing
   * it leads to the login screen.
   */
  function openConnectionFailure(retry: () => void, { hasForm = true } = {}) {
    const { back, failures, tryAgain } = content.oktaLoginInterstitial;
    const leave = () => {
      close();
      navigation.popTo(Screen.LOGIN);
    };
    const onPrimaryPress = () => {
      close();
      retry();
    };
    const wayOut = !hasForm && { onClosePress: leave, onSecondaryPress: leave, secondaryButton: back };
    open({ ...failures.connection, onPrimaryPress, primaryButton: tryAgain, ...wayOut });
  }

  return { close, open, openConnectionFailure, popupParams };
}

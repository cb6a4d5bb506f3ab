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

  /** Nobody has looked at what the member has sent, so it is not blamed. `retry` is for what they can't send again. */
  function openConnectionFailure(retry?: () => void) {
    const { back, failures, tryAgain } = content.oktaLoginInterstitial;
    const leave = () => {
      close();
      navigation.popTo(Screen.LOGIN);
    };
    const ways = retry && {
      onClosePress: leave,
      onPrimaryPress() {
        close();
        retry();
      },
      onSecondaryPress: leave,
      secondaryButton: back,
    };
    open({ ...failures.connection, primaryButton: tryAgain, ...ways });
  }

  return { close, open, openConnectionFailure, popupParams };
}

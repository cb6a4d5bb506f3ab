import { useState } from 'react';

import { initialPopupParams, type PopupParams } from '@core/models';

/** The state of an `ErrorPopup`. Its buttons close it, unless they are given something else to do. */
export function useErrorPopup() {
  const [popupParams, setPopupParams] = useState(initialPopupParams);

  // The texts stay, so that the popup does not empty while it fades.
  const close = () => setPopupParams((params) => ({ ...params, isVisible: false }));

  function open(params: Partial<PopupParams>) {
    const closing = { onClosePress: close, onPrimaryPress: close, onSecondaryPress: close };
    setPopupParams({ ...initialPopupParams, ...closing, ...params, isVisible: true });
  }

  return { close, open, popupParams };
}

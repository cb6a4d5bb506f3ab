/*
 * Shows a web page within the interstitial and ties the header state to the screen's focus. Its
 * close handler ends the whole interstitial step, not just this screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback } from 'react';

import { WebviewURLConfig } from '@core/models';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';

/** Member Services' page, shown inside the interstitial. */
export function ContactUs() {
  const { webview: Webview } = useFamilyAccountsContext();
  const { onNextOrDismiss, setHasOwnHeader } = use(InterstitialContext);
  useFocusEffect(
    useCallback(() => {
      // The cleanup runs on blur as well as on unmount, so other screens get the setting back.
      setHasOwnHeader(true);
      return () => setHasOwnHeader(false);
    }, [setHasOwnHeader]),
  );
  const close = () => onNextOrDismiss(InterstitialScreenKeys.FAMILY_ACCOUNTS_INTERSTITIAL);
  return <Webview beforeDocument={close} uri={WebviewURLConfig.CONTACT_US_OVERVIEW} />;
}

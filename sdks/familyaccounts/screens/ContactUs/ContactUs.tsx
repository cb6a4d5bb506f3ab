import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback } from 'react';

import { WebviewURLConfig } from '@core/models';
import { InterstitialContext } from '@core/navigation';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';

/** Member Services' page, shown inside the interstitial. */
export function ContactUs() {
  const { webview: Webview } = useFamilyAccountsContext();
  const { setHasOwnHeader } = use(InterstitialContext);
  useFocusEffect(
    useCallback(() => {
      setHasOwnHeader(true);
      return () => setHasOwnHeader(false);
    }, [setHasOwnHeader]),
  );
  return <Webview uri={WebviewURLConfig.CONTACT_US_OVERVIEW} />;
}

import { useIsDesktop } from '@microapps/runtime';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useClaimsNavigation } from '../navigation';
import { ClaimsLandingMobile } from './ClaimsLandingMobile';

/** A wide window has no use for the landing, and goes on to the list. */
export const ClaimsInitialScreenToggle = withClaimsLayout(function ClaimsInitialScreenToggle() {
  const isDesktop = useIsDesktop();
  // Beneath another screen it waits, or a window that grows would lose that screen.
  const isFocused = useIsFocused();
  const navigation = useClaimsNavigation();
  const { params } = useRoute();

  useEffect(() => {
    if (!isDesktop || !isFocused) return;
    const type: unknown = params && Reflect.get(params, 'type');
    navigation.reset({ routes: [{ name: 'ClaimsSummary', params: typeof type === 'string' ? { type } : undefined }] });
  }, [isDesktop, isFocused, navigation, params]);

  return isDesktop ? null : <ClaimsLandingMobile />;
});

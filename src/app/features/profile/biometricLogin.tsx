/*
 * Connects biometric login to the app: a provider tied to the member who signed in, and two
 * invitations that read its state, one a full interstitial page and one a drawer. Both have to be
 * rendered inside that provider, and both are held back once there has been a family switch.
 */
import { type ReactNode, use, useState } from 'react';

import { getBusinessContextConfig, Icon } from '@core/models';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';
import { accountManager, biometricsHelper } from '@sdks/auth';
import { useHasEverSwitched } from '@sdks/familyaccounts';
import {
  BiometricLoginDrawer,
  BiometricLoginProvider,
  useBiometricInvitation,
  useBiometricLoginContext,
} from '@sdks/profile';
import { Button } from '@ui';

import { InterstitialPage } from '../../interstitials/InterstitialPage';
import { useTavrinContext } from '../../state';
import type { Interstitial } from '../types';

/**
 * The member is captured at the first render and kept while this stays mounted, so it has to sit
 * above whatever is remounted by a family switch. Username, emulation and context config follow
 * that captured member, while content and the credential storage follow the current context.
 */
export function BiometricLoginWrapper({ children }: { children: ReactNode }) {
  const { appState, businessContext, content } = useTavrinContext();
  // The refresh token stays that of the member who signed in, also after a switch to a dependant's account.
  const [login] = useState(appState.memberContext);
  return (
    <BiometricLoginProvider
      accountManager={accountManager}
      biometricsHelper={biometricsHelper}
      businessContextConfig={getBusinessContextConfig(login)}
      content={content}
      inMemoryCredentialStorage={businessContext.inMemoryCredentialStorage}
      isEmulated={login.emulation !== undefined}
      username={login.username}
    >
      {children}
    </BiometricLoginProvider>
  );
}

function BiometricInterstitial() {
  const { onNextOrDismiss } = use(InterstitialContext);
  // Reports the page as finished under the same key it is registered with below.
  const { enableButton, notNowButton, paragraphs, title } = useBiometricInvitation(() =>
    onNextOrDismiss(InterstitialScreenKeys.BIOMETRIC_INTERSTITIAL),
  );
  return (
    <InterstitialPage icon={Icon.LOCK} paragraphs={paragraphs} title={title}>
      <Button {...enableButton} />
      <Button {...notNowButton} />
    </InterstitialPage>
  );
}

// Both invitations belong to the login, and do not come back with a family switch.

export const biometricInterstitial: Interstitial = {
  key: InterstitialScreenKeys.BIOMETRIC_INTERSTITIAL,
  useIsDue() {
    // Read into a variable first, because a hook placed behind && would be skipped on some
    // renders.
    const hasEverSwitched = useHasEverSwitched();
    return useBiometricLoginContext().showBiometricLoginInterstitial && !hasEverSwitched;
  },
  getComponent: () => BiometricInterstitial,
};

/**
 * Uses a flag of its own, separate from the interstitial's, and renders nothing until that flag is
 * set.
 */
export function BiometricReminder() {
  const hasEverSwitched = useHasEverSwitched();
  return useBiometricLoginContext().biometricLoginDrawerVisible && !hasEverSwitched ? <BiometricLoginDrawer /> : null;
}

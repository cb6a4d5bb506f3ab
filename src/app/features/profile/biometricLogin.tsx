import { type ReactNode, use } from 'react';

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

export function BiometricLoginWrapper({ children }: { children: ReactNode }) {
  const { appState, businessContext, content } = useTavrinContext();
  const { emulation, username } = appState.memberContext;
  return (
    <BiometricLoginProvider
      accountManager={accountManager}
      biometricsHelper={biometricsHelper}
      businessContextConfig={getBusinessContextConfig(appState.memberContext)}
      content={content}
      inMemoryCredentialStorage={businessContext.inMemoryCredentialStorage}
      isEmulated={emulation !== undefined}
      username={username}
    >
      {children}
    </BiometricLoginProvider>
  );
}

function BiometricInterstitial() {
  const { onNextOrDismiss } = use(InterstitialContext);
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
    const hasEverSwitched = useHasEverSwitched();
    return useBiometricLoginContext().showBiometricLoginInterstitial && !hasEverSwitched;
  },
  getComponent: () => BiometricInterstitial,
};

export function BiometricReminder() {
  const hasEverSwitched = useHasEverSwitched();
  return useBiometricLoginContext().biometricLoginDrawerVisible && !hasEverSwitched ? <BiometricLoginDrawer /> : null;
}

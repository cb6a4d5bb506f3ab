import { createContext } from 'react';

export enum InterstitialScreenKeys {
  BIOMETRIC_INTERSTITIAL = 'biometricLogin',
  FAMILY_ACCOUNTS_INTERSTITIAL = 'familyAccounts',
  LERD_INTERSTITIAL = 'lerdPopUp',
  ORGAN_DONOR_REGISTRY_INTERSTITIAL = 'organDonorRegistry',
}

export interface InterstitialFrame {
  currentScreenName?: InterstitialScreenKeys;
  /** This interstitial is done: the next one shows, or the frame closes. */
  onNextOrDismiss: (key: InterstitialScreenKeys) => void;
  /** Holds until the next interstitial shows. */
  setCloseButtonAccessibilityLabel: (label: string) => void;
  /** While a page with a header of its own is shown, that header takes the place of the close button. */
  setHasOwnHeader: (hasOwnHeader: boolean) => void;
  /** While it is, the frame stays: what is on its way can't be taken back. */
  setIsBusy: (isBusy: boolean) => void;
}

/** The frame in which the steps after login are shown, one after another. */
export const InterstitialContext = createContext<InterstitialFrame>({
  onNextOrDismiss: () => undefined,
  setCloseButtonAccessibilityLabel: () => undefined,
  setHasOwnHeader: () => undefined,
  setIsBusy: () => undefined,
});

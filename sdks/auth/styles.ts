import type { Theme } from '@core/host';

import { loginSelectStyles } from './screens/Login/loginSelectStyles';
import { loginStyles } from './screens/Login/loginStyles';
import { storedUsernameStyles } from './screens/Login/storedUsernameStyles';
import { loginTermsOfUseStyles } from './screens/LoginTermsOfUse/loginTermsOfUseStyles';
import { oktaLoginInterstitialStyles } from './screens/OktaLoginInterstitial/oktaLoginInterstitialStyles';
import { stateSelectionStyles } from './screens/StateSelection/stateSelectionStyles';

export const defaultStyles = (theme: Theme) => ({
  login: loginStyles(theme),
  loginSelect: loginSelectStyles(theme),
  loginTermsOfUse: loginTermsOfUseStyles(theme),
  oktaLoginInterstitial: oktaLoginInterstitialStyles(theme),
  stateSelection: stateSelectionStyles(theme),
  storedUsername: storedUsernameStyles(theme),
});

export type AuthStyles = ReturnType<typeof defaultStyles>;

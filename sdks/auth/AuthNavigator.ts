import { createFeatureStack } from '@core/navigation';

import { useAuthContextOnly, type AuthContextValue } from './AuthContext';
import { Screen, type AuthParamList } from './navigation';
import { Login } from './screens/Login/Login';
import { LoginTermsOfUse } from './screens/LoginTermsOfUse/LoginTermsOfUse';
import { OktaLoginInterstitial } from './screens/OktaLoginInterstitial/OktaLoginInterstitial';
import { OktaContactUpdateWebview } from './screens/OktaLoginWebview/OktaContactUpdateWebview';
import { OktaLoginWebview } from './screens/OktaLoginWebview/OktaLoginWebview';
import { StateSelection } from './screens/StateSelection/StateSelection';

export const AuthNavigator = createFeatureStack<AuthContextValue, AuthParamList>(useAuthContextOnly, {
  [Screen.LOGIN]: { getComponent: () => Login, header: 'none' },
  [Screen.STATE_SELECTION]: {
    getComponent: () => StateSelection,
    title: ({ content }) => content.stateSelection.title,
  },
  [Screen.OKTA_LOGIN]: { getComponent: () => OktaLoginWebview, title: ({ content }) => content.oktaLogin.title },
  [Screen.OKTA_LOGIN_CONTACT_UPDATE]: {
    getComponent: () => OktaContactUpdateWebview,
    title: ({ content }) => content.oktaLogin.contactUpdateTitle,
  },
  [Screen.OKTA_LOGIN_INTERSTITIAL]: { getComponent: () => OktaLoginInterstitial, header: 'none' },
  [Screen.LOGIN_TERMS_OF_USE]: {
    getComponent: () => LoginTermsOfUse,
    title: ({ content }) => content.loginTermsOfUse.title,
  },
});

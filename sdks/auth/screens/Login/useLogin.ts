/*
 * Prepares what the login screen shows and does: it reads the auth state and the route's
 * parameters, and hands out flags and press handlers. The parameter hideStoredAccounts decides
 * whether stored accounts appear, and the handlers switch it through setParams, so the choice
 * lives in the route and not in local state. When the screen regains focus, the hook rereads the
 * accounts and drops a login that was left half done.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { useAnalyticsOnFocus, useHasOfflineIdCards, useRefocusEffect } from '@core/hooks';
import { AppUrl } from '@core/models';
import { useAccessibility, useFocusAfterRemoval, useStep } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { Screen, type AuthParamList } from '../../navigation/routes';
import { AUTH_TAGS } from '../../tags';

export function useLogin() {
  const context = useAuthContext();
  const { accountManager, endSession, metrics, navigation, navigationHandler, setState, state } = context;
  const { params } = useRoute<RouteProp<AuthParamList, Screen.LOGIN>>();
  const hasOfflineIdCards = useHasOfflineIdCards(context);
  useAnalyticsOnFocus({ tag: AUTH_TAGS.STATES.LOGIN });

  const hasStoredAccounts = state.storedAccounts.length > 0;
  // Without the parameter the accounts are shown; with an empty list they are not, whatever the
  // parameter says.
  const showStoredAccounts = hasStoredAccounts && !params?.hideStoredAccounts;
  const { emptyRef, listRef } = useFocusAfterRemoval(state.storedAccounts.length);
  const choicesTitle = showStoredAccounts ? listRef : emptyRef;

  const { setAccessibilityFocus } = useAccessibility();
  useRefocusEffect(() => {
    // There is no header to which a screen reader would come back.
    setAccessibilityFocus(choicesTitle);
    // A failed biometric login may have changed an account.
    accountManager.getStoredAccounts().then(
      (storedAccounts) => setState({ storedAccounts }),
      () => undefined,
    );
    // The login is cleared from the state first, and nothing here waits for the session to end.
    if (!state.interruptedLogin) return;
    setState({ interruptedLogin: undefined });
    void endSession();
  });

  // Returns a handler instead of navigating, because it is called while rendering.
  function linkTo(action: AppUrl, tag: string) {
    return () => {
      metrics.trackAction(tag);
      navigationHandler.linkTo({ action });
    };
  }

  // A missing parameter and false both become 'false', so they count as the same step.
  const pressGuard = useStep(String(params?.hideStoredAccounts ?? false), choicesTitle);

  return {
    choicesTitle,
    isReady: state.isStoredAccountsCheckComplete,
    pressGuard,
    showStoredAccounts,
    onAnotherAccountPress() {
      metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_USER_ACCOUNTS_ANOTHER_ACCOUNT_BUTTON);
      navigation.setParams({ hideStoredAccounts: true });
    },
    onForgotPress() {
      metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_FORGOT_USERNAME_PASSWORD);
      navigation.navigate(Screen.ACCOUNT_RECOVERY);
    },
    onRegisterPress() {
      metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_USER_ACCOUNTS_REGISTER_NEW_ACCOUNT_BUTTON);
      navigation.navigate(Screen.REGISTER_SELECT_IDENTIFICATION_TYPE);
    },
    onSavedAccountsPress: hasStoredAccounts ? () => navigation.setParams({ hideStoredAccounts: false }) : undefined,
    onMenuPress: linkTo(AppUrl.COLD_MENU, AUTH_TAGS.ACTIONS.LOGIN_MENU),
    onOfflineIdCardPress: hasOfflineIdCards
      ? linkTo(AppUrl.IDCARD_OFFLINE, AUTH_TAGS.ACTIONS.LOGIN_OFFLINE_ID_CARD)
      : undefined,
  };
}

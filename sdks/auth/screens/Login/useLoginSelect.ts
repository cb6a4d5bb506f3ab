/*
 * Holds the choices made before signing in: the line of business, the member's state and whether
 * to remember the user name. Business and state live in the shared auth state, while the remember
 * choice is kept here and stored through the account manager.
 */
import { useEffect, useState } from 'react';

import { Business } from '@core/models';

import { useAuthContext } from '../../AuthContext';
import { Screen } from '../../navigation/routes';
import { AUTH_TAGS } from '../../tags';
import { findStateName } from '../StateSelection/stateNames';

export function useLoginSelect() {
  const { accountManager, content, logger, metrics, navigation, setBusinessContext, state } = useAuthContext();
  const [rememberUsername, setRememberUsername] = useState(true);
  // The choice starts as true and stays so if the stored default can't be read.
  useEffect(() => {
    accountManager.getRememberUsernameDefault().then(setRememberUsername, () => undefined);
  }, [accountManager]);

  const { business, memberState } = state;
  // An undefined name means no listed state matches, which blocks signing in except for commercial
  // business.
  const stateName = findStateName(content.stateSelection.states, memberState);
  const onStatePress = () => navigation.navigate(Screen.STATE_SELECTION);

  return {
    business,
    canSignIn: business === Business.COMMERCIAL || stateName !== undefined,
    rememberUsername,
    stateName,
    onBusinessPress(chosen: Business) {
      if (chosen === business) return;
      metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_ACCOUNT_TYPE, { business: chosen });
      setBusinessContext({ business: chosen });
    },
    onRememberUsernameChange(remember: boolean) {
      setRememberUsername(remember);
      // The switch has already moved by now, so a failed write turns it back to what is still
      // stored.
      accountManager.setRememberUsernameDefault(remember).catch((error: unknown) => {
        logger.warn('Could not store the choice to remember the user name', { error });
        setRememberUsername(!remember);
      });
    },
    onSignInPress() {
      metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_SIGNIN);
      navigation.navigate(Screen.OKTA_LOGIN);
    },
    onStatePress,
  };
}

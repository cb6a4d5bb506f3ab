/*
 * Connects the account list to the context: it names each account's plan and acts on a press.
 */
import type { StoredAccount } from '@sdks/auth/contract';

import { useColdStateContext } from '../../ColdStateContext';
import { Screen } from '../../contract';
import { getAccountType, isSamePlan } from './storedAccounts';

export function useChangeMember() {
  const { content, getIcon, navigation, setBusinessContext, state, styles } = useColdStateContext();
  const labels = content.menuLanding;

  return {
    getAccountType: (account: StoredAccount) =>
      getAccountType(account.businessContextConfig, labels.selectMemberMenu.showPlanName),
    getIcon,
    labels,
    // Choosing an account on the plan already in use skips the switch and just returns.
    onStoredAccountLinkPress({ businessContextConfig: config }: StoredAccount) {
      // An account from an early version of the app does not say which plan it is on.
      if (config?.business && !isSamePlan(config, state.memberContext)) setBusinessContext(config);
      // `memberSelected` tells the menu that a choice was made even when the business context
      // stayed the same.
      navigation.popTo(Screen.COLD_MENU, { memberSelected: true });
    },
    state,
    styles: styles.menuLanding,
  };
}

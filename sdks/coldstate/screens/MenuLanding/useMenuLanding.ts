/*
 * Gathers what the cold-state menu screen shows: labels, styles, sections and whether a member
 * must be chosen first. The sections depend on offline ID cards and on whether the state may be
 * changed. Pressing an entry reports its tags and then opens it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useHasOfflineIdCards } from '@core/hooks';
import { Business } from '@core/models';
import type { StoredAccount } from '@sdks/auth/contract';

import { useColdStateContext } from '../../ColdStateContext';
import { ColdStateFeatures, type ColdStateParamList, type Screen } from '../../contract';
import { COLD_STATE_TAGS } from '../../tags';
import { isSamePlan } from '../ChangeMember/storedAccounts';
import { getMenuSections, type MenuEntry } from './menuSections';

const { NAVIGATION } = COLD_STATE_TAGS.ACTIONS;

/** The menu differs by plan, so a phone with accounts on several plans is first asked whose it should be. */
function mustChooseMember(storedAccounts: StoredAccount[]): boolean {
  // Accounts without businessContextConfig add nothing. With no entry or just one, others is empty
  // and the answer is false, so isSamePlan never gets a missing first.
  const [first, ...others] = storedAccounts.flatMap((account) => account.businessContextConfig ?? []);
  return others.some((other) => !isSamePlan(other, first));
}

export function useMenuLanding() {
  const context = useColdStateContext();
  const { content, features, metrics, state } = context;
  const hasOfflineIdCards = useHasOfflineIdCards(context);
  // The params may be absent. Once memberSelected is set, the member is not asked again, however
  // many plans are stored.
  const { params: routeParams } = useRoute<RouteProp<ColdStateParamList, Screen.COLD_MENU>>();
  const showChangeState =
    features.isEnabled(ColdStateFeatures.CHANGE_STATE) || state.memberContext.business === Business.TOLVA;

  return {
    getIcon: context.getIcon,
    labels: content.menuLanding,
    menuData: getMenuSections(context, { hasOfflineIdCards, showChangeState }),
    needsInitialSelection: !routeParams?.memberSelected && mustChooseMember(state.storedAccounts),
    onMenuItemPress({ open, tag }: MenuEntry) {
      if (tag) metrics.trackAction(tag);
      // Saved ID cards are reported twice, as an action and as a state.
      if (tag === NAVIGATION.OFFLINE_ID_CARDS) metrics.trackState(COLD_STATE_TAGS.STATES.SUPPORT.SAVED_ID_CARD);
      open();
    },
    showChangeState,
    styles: context.styles.menuLanding,
  };
}

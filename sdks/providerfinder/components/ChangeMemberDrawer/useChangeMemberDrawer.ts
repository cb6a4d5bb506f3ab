/*
 * Prepares the family members for the drawer and stores the choice in the shared finder state. It
 * works in two modes: the first selection accepts anyone and also sets a plan, while a later
 * change keeps the plan and switches only the member. Both end by asking the caller to close the
 * drawer.
 */
import { ProviderFinder } from '@core/models';
import { consoleLog, isDefined } from '@core/utils';

import { useMembers } from '../../hooks/useMembers';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { UserActionKey } from '../../services/enums';
import type { FinderMember } from '../../state';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const { RelationshipCode } = ProviderFinder;
const { ACTIONS } = PROVIDER_FINDER_TAGS;

/**
 * Tracking tags by relationship code. The map is partial, so a relationship without an entry is
 * switched to without being tracked.
 */
const tags: Partial<Record<string, string>> = {
  [RelationshipCode.DEPENDENT]: ACTIONS.SELECT_FAMILY_MEMBER_MODAL_DEPENDENT,
  [RelationshipCode.SPOUSE]: ACTIONS.SELECT_FAMILY_MEMBER_MODAL_SPOUSE,
  [RelationshipCode.SUBSCRIBER]: ACTIONS.SELECT_FAMILY_MEMBER_MODAL_SUBSCRIBER,
};

export interface ChangeMemberDrawerParams {
  /** The first choice of whom to search for. It may fall on anyone, and brings their first plan along. */
  initialMemberSelection: boolean;
  onRequestClose: () => void;
}

export function useChangeMemberDrawer({ initialMemberSelection, onRequestClose }: ChangeMemberDrawerParams) {
  const { content, metrics, providerFinderService, setState, state, styles, testId } =
    useProviderFinderContext('changeMemberDrawer');
  // The ids of members who are not disabled. flatMap drops a disabled one by returning an empty
  // array for it.
  const covered = new Set(useMembers().flatMap(({ isDisabled, userId }) => (isDisabled ? [] : userId)));

  const allMembers = Object.values(state.members)
    .filter(isDefined)
    .map((member) => ({
      ...member,
      isEligible: initialMemberSelection || covered.has(member.primaryId),
      isSubscriber: member.relationship === RelationshipCode.SUBSCRIBER,
      selectedMember: member.primaryId === state.selectedMemberUid,
    }));

  // Sets member, plan and the finished flag in one update. The plan is the member's first
  // contract, or undefined if there is none. The user action is not awaited, and its failure is
  // only logged, so it cannot hold up the choice.
  function chooseFirst({ primaryId }: FinderMember) {
    providerFinderService.userAction({ key: UserActionKey.INITIATE_MEMBER_SELECTION }).catch(consoleLog.warn);
    setState({
      initialMemberSelectionRequired: false,
      selectedMemberUid: primaryId,
      selectedPlan: state.contractsByMember[primaryId]?.[0],
    });
  }

  return {
    allMembers,
    content,
    onDismiss() {
      metrics.trackAction(ACTIONS.SELECT_FAMILY_MEMBER_MODAL_CLOSE_ICON);
      const [first] = allMembers;
      // Closing the first selection without a choice still selects someone, the first member in
      // the list, because the flag that requires a selection is cleared only there.
      if (initialMemberSelection && first) chooseFirst(first);
      onRequestClose();
    },
    onMemberPress(member: FinderMember) {
      if (initialMemberSelection) {
        chooseFirst(member);
      } else {
        const tag = tags[member.relationship ?? ''];
        if (tag) metrics.trackAction(tag);
        // The selected plan stays as it is, which fits because only members in the covered set can
        // be pressed in this mode.
        setState({ selectedMemberUid: member.primaryId });
      }
      onRequestClose();
    },
    styles,
    testId,
  };
}

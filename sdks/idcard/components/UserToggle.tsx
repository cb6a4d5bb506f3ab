/*
 * Lets the user choose whose cards are shown, and reports each choice to the metrics. A press goes
 * from the kit's toggle to onUserPress, which updates the shared state that the swiper and this
 * toggle both read. The metric names differ between a logged-in session and the view of saved
 * cards.
 */
import { type ToggleUser, usePageAlert, UserToggle as KitUserToggle } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { ID_CARDS_TAGS } from '../tags';

const { ACTIONS } = ID_CARDS_TAGS;

function useUserToggle() {
  const { metrics, setState, state } = useIDCardContext();
  const { clearAlerts } = usePageAlert();
  // The login check comes first, so memberContext is read only in a logged-in session. Without a
  // profile the comparison is with undefined, and the press is counted as a dependent's.
  const tagOf = (userId: string) => {
    if (!state.loggedIn) return ACTIONS.COLD_STATE.MEMBER_SELECTOR;
    const isPrimary = userId === state.memberContext.profile?.primaryId;
    return isPrimary ? ACTIONS.IDCARD_PRIMARY_MEMBER_SELECTOR : ACTIONS.IDCARD_DEPENDENT_MEMBER_SELECTOR;
  };
  return {
    onMoreIconPress: () =>
      metrics.trackAction(
        state.loggedIn ? ACTIONS.IDCARD_MEMBER_SELECTOR_MORE : ACTIONS.COLD_STATE.MEMBER_SELECTOR_MORE,
      ),
    // A press on the member already selected changes no state, yet is still tracked.
    onUserPress(userId: string) {
      // The swiper stays where it is when the member does not change.
      if (userId !== state.selectedMemberId) {
        // The alerts speak of the last member's card.
        clearAlerts();
        // Both values change in one call. From a member's third card, at index 2, moving to a
        // member with a single card would otherwise leave an index that points past the end of the
        // new list.
        setState({ activeIdCardIndex: 0, selectedMemberId: userId });
      }
      metrics.trackAction(tagOf(userId));
    },
  };
}

export function UserToggle({ users }: { users: ToggleUser[] }) {
  const { content, state } = useIDCardContext();
  const toggle = useUserToggle();
  // The hooks above have already run, so the list can become empty or fill up between renders
  // without changing their order.
  if (users.length === 0) return null;
  return (
    <KitUserToggle
      drawerTitle={content.idCard.familyIdCards}
      onMoreIconPress={toggle.onMoreIconPress}
      onUserChange={({ userId }) => toggle.onUserPress(userId)}
      primaryUserId={state.primaryId}
      selectedUserId={state.selectedMemberId}
      styles={{ container: { paddingHorizontal: 0 } }}
      users={users}
    />
  );
}

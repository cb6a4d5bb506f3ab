/*
 * Lets the member switch between the people whose records may be viewed. The list is loaded from
 * the service, and a choice is tracked and written to the shared state, from which the header and
 * the records take the selected member.
 */
import { useApi } from '@core/hooks';
import { UserToggle as KitUserToggle } from '@ui';

import { getUserId, useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { MhrMember } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

const { ACTIONS, STATES } = MY_HEALTH_RECORDS_TAGS;

/** Stays away when the family cannot be listed: the selected member's records still show. */
export function UserToggle() {
  const { content, metrics, myHealthRecordsService, setState, state, styles } = useMyHealthRecordsContextOnly();
  const { data: users = [] } = useApi(myHealthRecordsService.getViewableMembers, []);
  // Covers loading as well, since the list is empty until data arrives; with a single person there
  // is nobody to switch to.
  if (users.length <= 1) return null;

  const primaryUserId = state.memberContext.profile?.primaryId ?? '';
  const onUserChange = (selectedMember: MhrMember) => {
    // Decides only which analytics action is sent; the selection itself works the same for
    // everyone.
    const isPrimary = selectedMember.userId === primaryUserId;
    metrics.trackAction(isPrimary ? ACTIONS.PRIMARY_MEMBER_SELECTOR : ACTIONS.DEPENDENT_MEMBER_SELECTOR);
    setState({ selectedMember });
  };
  const onMoreIconPress = () => {
    metrics.trackState(STATES.CHANGE_FAMILY_MEMBER_MODAL);
    metrics.trackAction(ACTIONS.MEMBER_SELECTOR_MORE);
  };

  return (
    <KitUserToggle
      {...content.shared.userToggle}
      onMoreIconPress={onMoreIconPress}
      onUserChange={onUserChange}
      primaryUserId={primaryUserId}
      selectedUserId={getUserId(state)}
      styles={styles.userToggle}
      users={users}
    />
  );
}

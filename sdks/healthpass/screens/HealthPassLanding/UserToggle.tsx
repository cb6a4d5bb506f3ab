/*
 * Lets the member switch between the passes of their family. The list comes from the health pass
 * service, and a choice is written to the shared context state, from which the selected user is
 * read back.
 */
import { formatDate } from '@core/format';
import { useApi } from '@core/hooks';
import { Text, type ToggleUser, UserToggle as KitUserToggle } from '@ui';

import { useHealthPassContext } from '../../HealthPassContext';
import { HEALTH_PASS_TAGS } from '../../tags';

/** Stays hidden when the family cannot be listed: the member's own pass still shows. */
export function UserToggle() {
  const {
    content: { userToggle: content },
    healthPassService,
    metrics,
    setState,
    state,
    styles,
  } = useHealthPassContext();
  const { data: members } = useApi(healthPassService.getViewableMembers, []);
  // Covers an undefined list as well as an empty one.
  if (!members?.length) return null;

  const onUserChange = (selectedMember: ToggleUser) => {
    metrics.trackAction(HEALTH_PASS_TAGS.ACTIONS.LANDING_USER_TOGGLE);
    // The old pass is cleared in the same update that changes the member, so that one person's
    // record does not show under another's name.
    setState({ healthPass: undefined, needsRefresh: true, selectedMember });
  };

  return (
    <KitUserToggle
      drawerFooterComponent={
        <Text caption style={styles.healthPassLanding.drawerNote}>
          {content.drawerNote}
        </Text>
      }
      drawerTitle={content.drawerTitle}
      onUserChange={onUserChange}
      primaryUserId={state.memberContext.profile?.primaryId}
      selectedUserId={state.selectedMember.userId}
      styles={{ container: { paddingHorizontal: 0 } }}
      users={members.map((member) => ({ ...member, dateOfBirth: formatDate(member.dateOfBirth) }))}
    />
  );
}

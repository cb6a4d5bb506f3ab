/*
 * Lets the member give a provider a nickname and saves it through careTeamService. The parent
 * opens the drawer by passing a member and closes it on onDismiss.
 */
import { useState } from 'react';

import { useAction } from '@core/hooks';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { Drawer, Field, InlineAlert, Input, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Gives someone of the care team the member's own name for them. */
export function RenameProviderDrawer({ member, onDismiss }: { member?: CareTeamMember; onDismiss: () => void }) {
  const { careTeamService, content, state, styles, testId } = useProviderFinderContext('renameProviderDrawer');
  // Read only at mount, so the parent must change the key for each person, as CareTeamList does.
  const [nickName, setNickName] = useState(member?.nickName ?? '');
  // onDismiss runs only once the update has succeeded. After a failure the drawer stays open with
  // the alert and the typed name.
  const renaming = useAction(async () => {
    const providerId = member?.providerId ?? '';
    await careTeamService.updateCareTeamProvider({
      mbrUid: state.selectedMemberUid,
      nickName: nickName.trim(),
      providerId,
    });
    onDismiss();
  });

  // Save stays disabled while the trimmed text equals the stored nickname, so adding only a space
  // to it does not count as a change.
  return (
    <Drawer
      buttons={[
        {
          disabled: nickName.trim() === (member?.nickName ?? ''),
          loading: renaming.loading,
          onPress: () => void renaming.run(),
          testID: testId`save`,
          title: content.save,
        },
      ]}
      onRequestClose={renaming.loading ? undefined : onDismiss}
      title={content.title}
      visible={member !== undefined}
    >
      {renaming.error ? <InlineAlert type="error">{content.failed}</InlineAlert> : null}
      <Text style={styles.name}>{member?.fullName}</Text>
      <Field label={content.nickName}>
        <Input maxLength={40} onChangeText={setNickName} testID={testId`nickName`} value={nickName} />
      </Field>
    </Drawer>
  );
}

/*
 * Shows a drawer with the topics an advocate helps with and a way to contact them. The parent
 * holds the state: a member opens the drawer and undefined closes it.
 */
import { View } from 'react-native';

import type { CareTeamMember } from '@sdks/careteam/contract';
import { Drawer, List, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { CareTeamPhoneLink } from './CareTeamPhoneLink';

/** What an advocate does for the member, and how to reach them. */
export function CareTeamDetailsDrawer({ member, onDismiss }: { member?: CareTeamMember; onDismiss: () => void }) {
  // The drawer stays mounted without a member, so everything that reads one allows for undefined.
  // onDismiss is also given to the phone link, which closes the drawer before the ID cards open.
  const { content, styles, testId } = useProviderFinderContext('careTeamDetailsDrawer');
  return (
    <Drawer
      buttons={[{ inverted: true, onPress: onDismiss, title: content.close }]}
      onRequestClose={onDismiss}
      testID={testId`drawer`}
      title={member?.fullName}
      visible={member !== undefined}
    >
      <View style={styles.section}>
        <Text h5 role="heading" style={styles.sectionHeader}>
          {content.helpsWith}
        </Text>
        <List>{content.topics}</List>
      </View>
      <View style={styles.section}>
        <Text h5 role="heading" style={styles.sectionHeader}>
          {content.contact}
        </Text>
        {member && <CareTeamPhoneLink onIdCardPress={onDismiss} teamMember={member} />}
      </View>
    </Drawer>
  );
}

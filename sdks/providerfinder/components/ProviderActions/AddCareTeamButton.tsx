/*
 * Draws the button that adds a provider to a care team, the notice that it is done, and the drawer
 * in between. All state and decisions come from `useAddCareTeamButton`; this component only maps
 * them to the screen. The drawer first asks for whom, then shows a question in place of the
 * choice, and its one button serves both steps.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, Drawer, InlineAlert, Link, Radio, Text } from '@ui';

import type { ProviderDetails } from '../../services/types';
import { RepresentativeNotice } from '../RepresentativeNotice/RepresentativeNotice';
import { useAddCareTeamButton } from './useAddCareTeamButton';

interface AddCareTeamButtonProps {
  /** Another button stands beside it. */
  multipleButtons: boolean;
  provider: ProviderDetails;
}

/**
 * While the request runs the drawer gets no `onRequestClose`, so it can't be dismissed before the
 * result is known. Its button is disabled under emulation or when no member is chosen. A failure
 * is told inside the drawer, which stays open for another try.
 */
export function AddCareTeamButton({ multipleButtons, provider }: AddCareTeamButtonProps) {
  const addition = useAddCareTeamButton({ provider });
  const { content, member, showCareTeamConfirmation, state, styles, testId } = addition;
  // `member` follows the choice in the drawer. The notice replaces `memberName` with `addedFor`,
  // the person for whom the request succeeded, so a later choice can't change what it says.
  const names = { memberName: member?.name, providerName: provider.providerName };

  return (
    <>
      {addition.canAdd && (
        <Button
          inverted={addition.isInCareTeam}
          onPress={addition.onButtonPress}
          small
          styles={{ container: multipleButtons ? styles.multipleButtons : styles.singleButton }}
          testID="addToCareTeam"
          title={content.addToCareTeam}
        />
      )}
      {addition.addedFor !== undefined && (
        <View style={styles.added}>
          <InlineAlert testID={testId`added`} type="success">
            <Text ref={addition.addedRef}>
              {formatLabel(content.added, { ...names, memberName: addition.addedFor })}
            </Text>
            <Link
              label={content.viewCareTeam}
              onPress={addition.onCareTeamPress}
              styles={{ container: styles.careTeamlink }}
              testID={testId`viewCareTeam`}
            />
          </InlineAlert>
        </View>
      )}
      <Drawer
        onRequestClose={addition.isAdding ? undefined : addition.onClose}
        testID={testId`drawer`}
        title={content.whoseCareTeam}
        visible={addition.showAddCareTeamDrawer}
      >
        <RepresentativeNotice />
        {addition.hasFailed && <InlineAlert type="error">{content.failed}</InlineAlert>}
        {showCareTeamConfirmation ? (
          <Text aria-live="polite" role="status">
            {formatLabel(content.confirmationQuestion, names)}
          </Text>
        ) : (
          <Radio
            accessibilityLabel={content.whoseCareTeam}
            items={addition.members}
            onValueChange={addition.setSelectedCareTeamMember}
            value={member?.value}
          />
        )}
        <Button
          disabled={Boolean(state.memberContext.emulation) || !member}
          loading={addition.isAdding}
          onPress={addition.onDrawerButtonPress}
          styles={{ container: styles.drawerButton }}
          testID="addToCareTeam"
          title={content.addToCareTeam}
        />
      </Drawer>
    </>
  );
}

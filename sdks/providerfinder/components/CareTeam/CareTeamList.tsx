/*
 * Shows a whole care team in up to three sections: primary doctors, people the member has added,
 * and advocates. In edit mode the added people can be renamed or removed. useCareTeamList supplies
 * the groups and holds who is being renamed or removed; the links on a card only set that person,
 * and the drawer or popup at the end does the rest.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { Button, EmptyState, InlineAlert, Link, Popup, Row, ScrollViewContentNoPadding, Text } from '@ui';

import { RepresentativeNotice } from '../RepresentativeNotice/RepresentativeNotice';
import { CareTeamEntries } from './CareTeamEntries';
import { RenameProviderDrawer } from './RenameProviderDrawer';
import { useCareTeamList } from './useCareTeamList';

interface CareTeamListProps {
  /** Lets the member rename and remove whom they have added. */
  editMode?: boolean;
  /**
   * Not passed on in edit mode, so provider cards cannot be pressed there.
   */
  onCareTeamMemberPress?: (provider: CareTeamMember) => void;
  /**
   * Called by the done button, which only edit mode shows.
   */
  onEditClose?: () => void;
}

/** Everyone of a care team. */
export function CareTeamList({ editMode = false, onCareTeamMemberPress, onEditClose }: CareTeamListProps) {
  const list = useCareTeamList(editMode);
  // The drawer is keyed by the providerId of renamed, so picking someone else mounts it afresh and
  // its input starts with that person's nickname. While a removal is loading, the popup cannot be
  // cancelled or closed. If it fails, an alert takes the place of the question and the buttons
  // remain for another try.
  const { added, advocates, content, getIconNode, pcps, removal, removed, renamed, styles, testId } = list;
  const inLine = { container: styles.action };

  // Takes undefined because the popup's message is built on every render, even when nobody is to
  // be removed.
  const nameOf = (member?: CareTeamMember) => member?.nickName ?? member?.fullName;
  // The visible labels are the same on each card, so the spoken ones add the person's name. Both
  // links are disabled when the list is read-only.
  const renderActions = (member: CareTeamMember) => (
    <Row gap={20} wrap>
      <Link
        accessibilityLabel={`${content.rename}: ${nameOf(member)}`}
        disabled={list.isReadOnly}
        icon={getIconNode(Icon.EDIT)}
        label={content.rename}
        onPress={() => list.setRenamed(member)}
        role="button"
        styles={inLine}
        testID={testId`rename`}
      />
      <Link
        accessibilityLabel={`${content.remove}: ${nameOf(member)}`}
        disabled={list.isReadOnly}
        icon={getIconNode(Icon.TRASH, { style: styles.removeIcon })}
        label={content.remove}
        onPress={() => list.setRemoved(member)}
        role="button"
        styles={{ ...inLine, label: styles.removeLink }}
        testID={testId`remove`}
      />
    </Row>
  );
  // Empty groups are dropped, so no heading stands without people. The footers are used in edit
  // mode only: primary doctors get a note instead of actions, and advocates get nothing.
  const sections = [
    { entries: pcps, isPcp: true, renderFooter: () => <Text bodySmall>{content.pcpStays}</Text>, title: content.pcps },
    { entries: added, renderFooter: renderActions, title: content.added },
    { entries: advocates, title: content.advocates },
  ].filter(({ entries }) => entries.length > 0);

  // startRef sits on the first section's heading, or on the container when there are no sections.
  // The empty state looks only at doctors and added people, so it can appear above a section of
  // advocates.
  return (
    <ScrollViewContentNoPadding noExtraPadding top={editMode}>
      {/* Android's reader follows to a heading, but not to what only holds others. */}
      <FocusTarget ref={sections.length > 0 ? undefined : list.startRef} style={styles.careTeamListContainer}>
        {editMode && <RepresentativeNotice />}
        {pcps.length === 0 && added.length === 0 && <EmptyState body={content.emptyBody} title={content.emptyTitle} />}
        {sections.map(({ entries, isPcp, renderFooter, title }, index) => (
          <View key={title} style={styles.section}>
            <Text ref={index === 0 ? list.startRef : undefined} h4 role="heading">
              {title}
            </Text>
            <CareTeamEntries
              entries={entries}
              isPcp={isPcp}
              onProviderPress={editMode ? undefined : onCareTeamMemberPress}
              renderFooter={editMode ? renderFooter : undefined}
            />
          </View>
        ))}
        {editMode && <Button onPress={onEditClose} testID={testId`done`} title={content.done} />}
      </FocusTarget>
      <RenameProviderDrawer key={renamed?.providerId} member={renamed} onDismiss={() => list.setRenamed(undefined)} />
      <Popup
        buttons={[
          { disabled: removal.loading, onPress: list.onRemovalClose, style: 'cancel', text: content.keep },
          { loading: removal.loading, onPress: list.onRemove, testID: testId`confirmRemove`, text: content.remove },
        ]}
        message={
          removal.error ? (
            <InlineAlert type="error">{content.removeFailed}</InlineAlert>
          ) : (
            formatLabel(content.removeMessage, { name: nameOf(removed) })
          )
        }
        onRequestClose={removal.loading ? undefined : list.onRemovalClose}
        title={content.removeTitle}
        visible={removed !== undefined}
      />
    </ScrollViewContentNoPadding>
  );
}

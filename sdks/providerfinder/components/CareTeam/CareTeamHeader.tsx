/*
 * Draws the controls above a care team: a toggle between family members and a button with the
 * plan's name. Each is left out when there is nothing to switch. The choice itself lives with the
 * parent, which is told of presses through the callbacks.
 */
import { View } from 'react-native';

import { findDay, formatDate, getShortName } from '@core/format';
import { Icon } from '@core/models';
import { Text, Touchable, useHasLargeText, UserToggle } from '@ui';

import type { MemberOption } from '../../hooks/useMembers';
import { useProviderFinderContext } from '../../ProviderFinderContext';

interface CareTeamHeaderProps {
  members: MemberOption[];
  onChangeMemberPress: () => void;
  /**
   * Without it the plan button is not drawn, and the plan's name does not show.
   */
  onChangePlanPress?: () => void;
  onMemberChange: (member: MemberOption) => void;
  selectedMemberUid: string | undefined;
  selectedPlanName: string;
}

/** Whose care team it is, and on which plan. */
export function CareTeamHeader({
  members,
  onChangeMemberPress,
  onChangePlanPress,
  onMemberChange,
  selectedMemberUid = '',
  selectedPlanName,
}: CareTeamHeaderProps) {
  const { content, getIcon, styles } = useProviderFinderContext('careTeamHeader');
  // Undefined when no member has this id; the toggle then gets no default title.
  const selected = members.find(({ userId }) => userId === selectedMemberUid);
  // A known year follows the short name in brackets, as in (1980). Without one the name stands
  // alone, as the filter drops the empty part.
  const birthYear = findDay(selected?.dateOfBirth)?.year;
  // With large text the plan's name may wrap over several lines, where it is otherwise cut to one
  // with an ellipsis.
  const hasLargeText = useHasLargeText();
  // A single member has nobody to switch to, so the toggle goes and a top padding style is applied
  // in its place.
  const hasFamily = members.length > 1;

  return (
    <View style={[styles.container, !hasFamily && styles.paddingTop10]}>
      {hasFamily && (
        <UserToggle
          defaultTitle={selected && [getShortName(selected), birthYear && `(${birthYear})`].filter(Boolean).join(' ')}
          disableDrawer
          onMoreIconPress={onChangeMemberPress}
          onUserChange={onMemberChange}
          selectedUserId={selectedMemberUid}
          styles={styles.userToggleInverted}
          users={members.map((member) => ({ ...member, dateOfBirth: formatDate(member.dateOfBirth) }))}
        />
      )}
      {onChangePlanPress && (
        <Touchable
          aria-label={`${content.changePlanButtonAccessibilityLabel}, ${selectedPlanName}`}
          onPress={onChangePlanPress}
          style={[styles.planButtonBorder, styles.planButton]}
          testID="changePlanButton"
        >
          {getIcon(Icon.ID_CARD, { style: styles.buttonIcon })}
          <Text ellipsizeMode="tail" numberOfLines={hasLargeText ? undefined : 1} style={styles.buttonLabel}>
            {selectedPlanName}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

import { View } from 'react-native';

import { FamilyAccounts, Icon } from '@core/models';
import { Circle, Tag, Text, Touchable } from '@ui';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { addFamilyAccountCardStyles } from './addFamilyAccountsStyles';

interface AddFamilyAccountSectionProps {
  isCurrent?: boolean;
  isPendingMember?: boolean;
  memberInitials: string;
  memberName: string;
  memberType: FamilyAccounts.MemberType;
  /** Absent for an account that cannot be opened. */
  onFamilyMemberPress?: () => void;
}

export function AddFamilyAccountSection(props: AddFamilyAccountSectionProps) {
  const { isCurrent, isPendingMember, memberInitials, memberName, memberType, onFamilyMemberPress } = props;
  const { content, getIcon, theme } = useFamilyAccountsContext();
  const styles = addFamilyAccountCardStyles(theme);
  const isHead = memberType === FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD;
  const Row = onFamilyMemberPress ? Touchable : View;

  return (
    <Row
      onPress={onFamilyMemberPress}
      style={styles.row}
      testID="familyAccounts.addFamilyAccounts.familyAccountContainer"
    >
      <View aria-hidden>
        <Circle innerSize={44} size={48} styles={{ container: isPendingMember ? styles.pendingCircle : styles.circle }}>
          <Text h4 maxFontSizeMultiplier={1.2} style={isPendingMember ? styles.pendingText : styles.initials}>
            {memberInitials}
          </Text>
        </Circle>
      </View>
      <View style={styles.name} testID="familyAccounts.addFamilyAccounts.familyAccountTextContainer">
        <Text
          h5
          style={isPendingMember ? styles.pendingText : undefined}
          testID="familyAccounts.addFamilyAccounts.memberName"
        >
          {isHead ? `${memberName} ${content.primary}` : memberName}
        </Text>
        {isCurrent && (
          <Text bodySmall style={styles.caption}>
            {content.manageAccounts.addFamilyAccounts.currentAccount}
          </Text>
        )}
        {isPendingMember && (
          <View style={styles.tag}>
            <Tag color="pending" label={content.pending} testID="familyAccounts.addFamilyAccounts.pendingTag" />
          </View>
        )}
      </View>
      {!isPendingMember && getIcon(isCurrent ? Icon.CHECKMARK : Icon.ANGLE_RIGHT, { style: styles.icon })}
    </Row>
  );
}

export function AddFamilyMemberRow({ onPress }: { onPress: () => void }) {
  const { content, getIcon, theme } = useFamilyAccountsContext();
  const styles = addFamilyAccountCardStyles(theme);

  return (
    <Touchable onPress={onPress} style={styles.row} testID="familyAccounts.addFamilyAccounts.addFamilyMember">
      <Circle innerSize={22} size={48} styles={{ container: styles.addCircle }}>
        {getIcon(Icon.PLUS_MATH, { style: styles.icon })}
      </Circle>
      <Text h5 style={[styles.name, styles.initials]}>
        {content.manageAccounts.addFamilyAccounts.addFamilyMember}
      </Text>
    </Touchable>
  );
}

/*
 * Draws a member's initials in a small circle, with the full name as its accessibility label. The
 * flags combine into the colours of the circle and its text, while disabled just halves the
 * opacity of the whole.
 */
import { View } from 'react-native';

import { getFullName } from '@core/format';
import { Circle, Text } from '@ui';

import type { FinderMember } from '../../state';
import { useMemberAvatar } from './useMemberAvatar';

const SIZE = 26;
const INNER_SIZE = 24;

interface MemberAvatarProps {
  color?: string;
  disabled?: boolean;
  inactive?: boolean;
  inverted?: boolean;
  member: Pick<FinderMember, 'firstName' | 'lastName'>;
  selected?: boolean;
}

export function MemberAvatar({ color, disabled, inactive, inverted, member, selected }: MemberAvatarProps) {
  // Selected comes last in both style merges, so a member who is selected and inactive gets the
  // primary background, not the transparent one.
  const { styles } = useMemberAvatar();
  const { firstName, lastName } = member;
  // True when exactly one of the two flags is set. An inactive avatar is inverted by default, and
  // passing inverted as well turns it back.
  const isInverted = Boolean(inverted) !== Boolean(inactive);

  return (
    <View style={{ opacity: disabled ? 0.5 : 1 }}>
      <Circle
        accessibilityLabel={getFullName(member)}
        color={color}
        innerSize={INNER_SIZE}
        inverted={isInverted}
        size={SIZE}
        styles={{ container: { ...(inactive && styles.inactive), ...(selected && styles.selected) } }}
      >
        <Text
          caption2
          maxFontSizeMultiplier={1}
          style={[styles.initialsText, isInverted && styles.inverted, selected && styles.selected]}
        >
          {firstName.charAt(0) + lastName.charAt(0)}
        </Text>
      </Circle>
    </View>
  );
}

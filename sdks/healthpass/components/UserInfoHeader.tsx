/*
 * Shows the selected member's full name as a heading, with the date of birth when there is one.
 */
import { View } from 'react-native';

import { getFullName } from '@core/format';
import { Text } from '@ui';

import { useHealthPassContext } from '../HealthPassContext';

export function UserInfoHeader({ inverted = false }: { inverted?: boolean }) {
  const { state, styles } = useHealthPassContext();
  const { dateOfBirth } = state.selectedMember;
  // When not inverted the style is false, which React Native ignores, so the name and date stack.
  return (
    <View style={inverted && styles.userInfoHeader.inverted}>
      <Text h3 role="heading">
        {getFullName(state.selectedMember)}
      </Text>
      {dateOfBirth ? <Text caption>{dateOfBirth}</Text> : null}
    </View>
  );
}

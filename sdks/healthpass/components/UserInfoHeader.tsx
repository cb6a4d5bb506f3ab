import { View } from 'react-native';

import { Text } from '@ui';

import { useHealthPassContext } from '../HealthPassContext';

export function UserInfoHeader({ inverted = false }: { inverted?: boolean }) {
  const { state, styles } = useHealthPassContext();
  const { dateOfBirth, firstName, lastName } = state.selectedMember;
  return (
    <View style={inverted && styles.userInfoHeader.inverted}>
      <Text h3 role="heading">{`${firstName} ${lastName}`}</Text>
      {dateOfBirth ? <Text caption>{dateOfBirth}</Text> : null}
    </View>
  );
}

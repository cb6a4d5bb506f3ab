import { View } from 'react-native';

import { getFullName, titleCaseFormat } from '@core/format';
import { VisitType } from '@core/models';
import { Text } from '@ui';

import { useScopedDashboardContext } from '../../DashboardContext';

export function WelcomeBanner() {
  const { content, state, styles } = useScopedDashboardContext('welcomeBanner');
  const { profile, visitType = VisitType.FIRST_LOGIN } = state.memberContext;
  const memberName = titleCaseFormat(getFullName(profile));
  return (
    <View style={styles.container}>
      <Text h6 style={styles.welcomeMessage} testID="dashboard.homeScreen.welcomeMessage">
        {content.title[visitType]}
      </Text>
      <Text h4 maxFontSizeMultiplier={1.5} role="heading" style={styles.memberName} testID="dashboard.welcome.fullName">
        {memberName}
      </Text>
      <View style={styles.separator} />
    </View>
  );
}

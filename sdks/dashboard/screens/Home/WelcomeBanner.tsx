/*
 * Greets the member by name and has the same greeting spoken. The hook gathers wording, name and
 * styles, and the component uses them for both the text and the announcement, so the two can't
 * drift apart.
 */
import { View } from 'react-native';

import { getFullName, titleCaseFormat } from '@core/format';
import { VisitType } from '@core/models';
import { useSpokenText } from '@platform/accessibility/useSpokenText';
import { Text } from '@ui';

import { useDashboardContext } from '../../DashboardContext';

function useWelcomeBanner() {
  const { content, state, styles } = useDashboardContext('welcomeBanner');
  // The default covers an undefined visit type only. The result picks the title, so the content
  // needs a title for each visit type.
  const { profile, visitType = VisitType.FIRST_LOGIN } = state.memberContext;
  return { memberName: titleCaseFormat(getFullName(profile)), styles, welcomeMessage: content.title[visitType] };
}

export function WelcomeBanner() {
  const { memberName, styles, welcomeMessage } = useWelcomeBanner();
  // Nothing else tells a login, or a switch to another account, that is through.
  useSpokenText(`${welcomeMessage}, ${memberName}`);
  return (
    <View style={styles.container}>
      <Text h6 style={styles.welcomeMessage} testID="dashboard.homeScreen.welcomeMessage">
        {welcomeMessage}
      </Text>
      <Text h4 maxFontSizeMultiplier={1.5} role="heading" style={styles.memberName} testID="dashboard.welcome.fullName">
        {memberName}
      </Text>
      <View style={styles.separator} />
    </View>
  );
}

import { View } from 'react-native';

import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS } from '../../../contract';
import { useScopedDashboardContext } from '../../../DashboardContext';
import { useTrackedLink } from '../../../hooks/useTrackedLink';
import { IllustratedCard } from './IllustratedCard';

function useActiveChallengeWidget() {
  const { content } = useScopedDashboardContext('challenges');
  const trackedLink = useTrackedLink();
  const onCTACardPress = trackedLink(DASHBOARD_TAGS.ACTIONS.ACTIVE_CHALLENGES, {
    action: AppUrl.INCENTIVES_CHALLENGES,
    params: { loadActiveChallenges: true },
  });
  return { content, onCTACardPress };
}

export function ActiveChallengeWidget() {
  const { styles } = useScopedDashboardContext('dashboardSection');
  const { content, onCTACardPress } = useActiveChallengeWidget();
  return (
    <View style={styles.container}>
      <IllustratedCard
        card={content}
        onPress={onCTACardPress}
        testID={`dashboard.activeChallengeWidget.${content.testId}`}
      />
    </View>
  );
}

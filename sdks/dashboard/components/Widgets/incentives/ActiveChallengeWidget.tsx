import { View } from 'react-native';

import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS } from '../../../contract';
import { useScopedDashboardContext } from '../../../DashboardContext';
import { IllustratedCard } from './IllustratedCard';

export function ActiveChallengeWidget() {
  const { content } = useScopedDashboardContext('challenges');
  const { styles } = useScopedDashboardContext('dashboardSection');
  return (
    <View style={styles.container}>
      <IllustratedCard
        card={content}
        link={{ action: AppUrl.INCENTIVES_CHALLENGES, params: { loadActiveChallenges: true } }}
        tag={DASHBOARD_TAGS.ACTIONS.ACTIVE_CHALLENGES}
        widget="activeChallengeWidget"
      />
    </View>
  );
}

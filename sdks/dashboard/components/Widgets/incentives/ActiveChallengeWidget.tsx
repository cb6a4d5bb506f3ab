/*
 * Shows one card that leads to the member's active challenges. The local hook pairs the challenge
 * texts with a press handler, and the component puts both into the shared card inside the
 * dashboard section's container.
 */
import { View } from 'react-native';

import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContext } from '../../../DashboardContext';
import { useTrackedLink } from '../../../hooks/useTrackedLink';
import { IllustratedCard } from './IllustratedCard';

function useActiveChallengeWidget() {
  const { content } = useDashboardContext('challenges');
  const trackedLink = useTrackedLink();
  // trackedLink binds the tag and the link into one handler, so the card needs to know neither.
  const onCTACardPress = trackedLink(DASHBOARD_TAGS.ACTIONS.ACTIVE_CHALLENGES, {
    action: AppUrl.INCENTIVES_CHALLENGES,
    params: { loadActiveChallenges: true },
  });
  return { content, onCTACardPress };
}

export function ActiveChallengeWidget() {
  const { styles } = useDashboardContext('dashboardSection');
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

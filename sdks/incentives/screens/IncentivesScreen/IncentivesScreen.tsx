import { Icon } from '@core/models';
import { RewardsSdk } from '@platform/vendors/rewards';
import { EmptyState, Illustration, InlineAlert, Link, ScreenLoading, ScrollView, Text } from '@ui';

import { useIncentivesContext } from '../../IncentivesContext';
import { Rewards } from './Rewards';
import { useIncentivesScreen } from './useIncentivesScreen';

export function IncentivesScreen({ groupId }: { groupId?: string }) {
  const { content, getIcon } = useIncentivesContext();
  const { comingSoonContent, onTryAgain, outcome, rewards } = useIncentivesScreen(groupId);
  const { incentiveLanding } = content;

  if (comingSoonContent) {
    return (
      <ScrollView>
        <EmptyState
          body={comingSoonContent.description}
          illustration={<Illustration icon={getIcon(Icon.LOYALTY)} />}
          title={comingSoonContent.title}
        />
      </ScrollView>
    );
  }
  if (outcome === 'error') {
    return (
      <ScrollView>
        <InlineAlert testID="incentives.error" type="error">
          <Text>{onTryAgain ? incentiveLanding.error1 : incentiveLanding.error}</Text>
          {onTryAgain && <Link label={incentiveLanding.pleaseTryAgain} onPress={onTryAgain} />}
        </InlineAlert>
      </ScrollView>
    );
  }
  if (outcome && outcome !== 'ready') {
    return (
      <ScrollView>
        <InlineAlert testID="incentives.eligibilityAlert">
          <Text h5>{content.eligibilityAlert[outcome]}</Text>
        </InlineAlert>
      </ScrollView>
    );
  }
  if (!outcome || !RewardsSdk.isInitialized) return <ScreenLoading />;

  return <Rewards {...rewards} />;
}

import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { handleSSONavigation } from '@core/navigation';
import { RewardsSdk, type RewardsSsoPayload, RewardsView } from '@platform/vendors/rewards';
import { EmptyState, Illustration, InlineAlert, Link, Popup, ScreenLoading, ScrollView, Text } from '@ui';

import { useIncentivesContext } from '../../IncentivesContext';
import { useIncentivesScreen } from './useIncentivesScreen';

export function IncentivesScreen({ groupId }: { groupId?: string }) {
  const { content, getIcon, navigationHandler, styles } = useIncentivesContext();
  const { comingSoonContent, logLevel, onTryAgain, outcome, redirectionUrl } = useIncentivesScreen(groupId);
  const [ssoPayload, setSsoPayload] = useState<RewardsSsoPayload>();
  const { incentiveLanding, profileModal } = content;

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

  const closePrompt = () => setSsoPayload(undefined);
  const onContinue = () => {
    closePrompt();
    if (ssoPayload) handleSSONavigation(navigationHandler, ssoPayload);
  };

  return (
    <View style={styles.incentives.container}>
      <RewardsView
        label={content.planSelection.header.MY_REWARDS}
        logLevel={logLevel}
        onSsoRequest={setSsoPayload}
        path={redirectionUrl}
      />
      <Popup
        buttons={[
          { onPress: closePrompt, style: 'cancel', text: profileModal.cancelButton },
          { onPress: onContinue, text: profileModal.continueButton },
        ]}
        message={profileModal.message}
        onRequestClose={closePrompt}
        title={profileModal.title}
        visible={ssoPayload !== undefined}
      />
    </View>
  );
}

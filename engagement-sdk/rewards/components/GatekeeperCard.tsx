/*
 * Shows the activity that the gatekeeper view model returns, with a button to start it. The card
 * loads its own data on focus, apart from the page around it, so its wait or failure takes up only
 * its own place. Without a program it draws nothing.
 */
import { BodyCopy, Button, ButtonType, H3, Icon, IconNames } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useHasLargeText } from '@ui';

import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { Loaded } from './RewardsPage';

/** The member's key activity, for as long as it is open. `requirement` ends the sentence that its title begins. */
export function GatekeeperCard({ requirement }: { requirement: string }) {
  const [viewModel, { error, gatekeeperProgram, loading }] = useViewModel('gatekeeper');
  const { earnRewardsDollars, gatekeeperCard: content } = useContent().rewards;
  const { gatekeeperCard: styles } = useStyles().earnRewards;
  const isStacked = useHasLargeText();
  // Serves the focus effect and the retry in `Loaded`, so both take the same path.
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);

  // Undefined without a program, as the optional chain stops there, and also for a program that
  // has no such configuration. In the second case the card is drawn without its button.
  const ssoConfig = gatekeeperProgram?.rewardData.ssoConfig;
  // A program that is already there stays visible while it is read again. An error comes first in
  // `Loaded`, though, and replaces the card even if a program was read earlier.
  return (
    <Loaded
      error={error}
      errors={earnRewardsDollars.errors}
      loading={loading && !gatekeeperProgram}
      loadingText={earnRewardsDollars.ajaxRewardDollars}
      onRetry={load}
    >
      {gatekeeperProgram ? (
        <View style={[styles.gatekeeperContainer, isStacked && styles.stacked]}>
          <View style={styles.iconWrapper}>
            <Icon name={IconNames.LOCK} style={styles.icon} />
          </View>
          <View style={[styles.activityContainer, !isStacked && styles.beside]}>
            <H3 styleOverrides={{ h3: styles.keyActivityTitle }}>{content.title}</H3>
            <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>{content.description}</BodyCopy>
            <BodyCopy styleOverrides={{ bodyCopy: styles.description }}>
              <BodyCopy styleOverrides={{ bodyCopy: styles.activity }}>{gatekeeperProgram.title}</BodyCopy>{' '}
              {requirement}
            </BodyCopy>
            {ssoConfig ? (
              <Button
                accessibilityLabel={`${content.activityStartButtonText}: ${gatekeeperProgram.title}`}
                buttonText={content.activityStartButtonText}
                onPress={() => viewModel.onGatekeeperProgramPress(ssoConfig)}
                styleOverrides={{ stretchGuard: styles.activityButton }}
                testID="engagement.rewards.keyActivity"
                type={ButtonType.SMALL_PRIMARY_ACTIVE}
              />
            ) : null}
          </View>
        </View>
      ) : null}
    </Loaded>
  );
}

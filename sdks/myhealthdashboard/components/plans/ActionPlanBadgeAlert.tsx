/*
 * Shows a popup for what was earned: a badge level with its own illustration, or a general reward
 * when no badge is given. The names of the levels are looked up in the dashboard's content under
 * the one badge that plans count towards. The parent decides whether the popup is visible.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Engagement } from '@core/models';
import { Popup, Text } from '@ui';

import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { illustrationOfBadge } from '../badges/useBadge';

interface ActionPlanBadgeAlertProps {
  /** The level that was earned. Empty when it was another reward. */
  badge?: string;
  /**
   * Runs for the close button as well as for the popup's own request to close, so the parent has
   * to clear visible here.
   */
  onAlertDismiss: () => void;
  visible: boolean;
}

const { ACHIEVE } = Engagement.BadgeID;

/** Says what a rating has earned. Action plans count towards one badge. */
export function ActionPlanBadgeAlert({ badge, onAlertDismiss, visible }: ActionPlanBadgeAlertProps) {
  const { content, getIllustration, styles, testId } = useMyHealthDashboardContext('actionPlanRewardBadgeAlert');
  const { badges } = useMyHealthDashboardContextOnly().content;
  const entry = badges.find(({ id }) => id === ACHIEVE);
  // The badge is a code and the title its readable name. A code that the content does not list is
  // shown as it is, so the message still names a level.
  const level = entry?.badges.find(({ code }) => code === badge)?.title;

  return (
    <Popup
      buttons={[{ onPress: onAlertDismiss, testID: testId`close`, text: content.close }]}
      message={
        <View style={styles.container}>
          {getIllustration(badge ? illustrationOfBadge({ id: ACHIEVE, progressLevel: badge }) : 'REWARD', {
            style: styles.illustration,
          })}
          <View style={styles.subContainer}>
            <Text h4 style={styles.title}>
              {badge ? formatLabel(content.badge, { level: level ?? badge }) : content.reward}
            </Text>
          </View>
        </View>
      }
      onRequestClose={onAlertDismiss}
      title={content.title}
      visible={visible}
    />
  );
}

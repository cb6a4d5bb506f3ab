/*
 * Draws a card that introduces the health dashboard, with a title, a row of illustrations, a
 * description and a button leading there. The hook gathers the context and the link, and the
 * component below it only lays them out.
 */
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { Button, Text } from '@ui';

import { DASHBOARD_TAGS } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';
import { useTrackedLink } from '../../hooks/useTrackedLink';
import { DashboardCard } from '../DashboardCard';

/**
 * Drawn from left to right in this order. The names also serve as React keys, so they must stay
 * unique.
 */
const ILLUSTRATIONS = ['MY_HEALTH_STEPS', 'MY_HEALTH_CALORIES', 'MY_HEALTH_SLEEP'] as const;

function useMyHealthDashboardWidget() {
  const { content, getIllustration, styles } = useDashboardContext('myHealthDashboardWidget');
  const trackedLink = useTrackedLink();
  // Ties the tracking tag to the destination in a single handler, so the button needs no tracking
  // code of its own.
  const onPress = trackedLink(DASHBOARD_TAGS.ACTIONS.MY_HEALTH_AND_CARE.GO_TO_MY_HEALTH_DASHBOARD_BUTTON, {
    action: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD,
  });
  return { content, getIllustration, onPress, styles };
}

export function MyHealthDashboardWidget() {
  const { content, getIllustration, onPress, styles } = useMyHealthDashboardWidget();
  // Each illustration sits in a holder of its own, so the row can space the holders independently
  // of the pictures' own style.
  return (
    <DashboardCard expectedHeight={400}>
      <View style={styles.container}>
        <Text h3 role="heading" style={styles.title}>
          {content.title}
        </Text>
        <View style={styles.illustrations}>
          {ILLUSTRATIONS.map((name) => (
            <View key={name} style={styles.holder}>
              {getIllustration(name, { style: styles.illustration })}
            </View>
          ))}
        </View>
        <Text style={styles.description}>{content.description}</Text>
        <Button
          onPress={onPress}
          styles={{ container: styles.button }}
          testID="myHealthDashboardWidget.goToMyHealthDashboardButton"
          title={content.buttonLabel}
        />
      </View>
    </DashboardCard>
  );
}

/*
 * Shows one plan as a picture with its title and subtitle over it, and opens the plan's start
 * screen when pressed. The whole card is a single control, so its label joins both texts for a
 * screen reader.
 */
import { Card, Text, Touchable } from '@ui';

import { MY_HEALTH_DASHBOARD_TAGS, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { PictureBackground } from './PictureBackground';
import type { ActionPlanContent } from './types';

export function ActionPlanCarouselCard({ actionPlan }: { actionPlan: ActionPlanContent }) {
  const { metrics, navigation, styles } = useMyHealthDashboardContext('actionPlanCarouselCard');
  const { id, images, title, widgetSubtitle } = actionPlan;

  // The press is tracked under the plan's title, but the screen is opened with its id. Pushing
  // adds a new start screen even if one is already open.
  function onPress() {
    metrics.trackAction(MY_HEALTH_DASHBOARD_TAGS.ACTIONS.ACTION_PLANS_CAROUSEL_TILE, { 'a.actionPlanName': title });
    navigation.push(Screen.ACTION_PLAN_START, { actionPlanId: id });
  }

  // The width of 100% comes last in the container style, so it overrides the fixed card width and
  // the card fills its slide.
  return (
    <Touchable accessibilityRole="imagebutton" aria-label={`${title}. ${widgetSubtitle}`} onPress={onPress}>
      <Card styles={{ container: { ...styles.card, ...styles.cardLarge, width: '100%' } }}>
        <PictureBackground isLow picture={images.card} style={styles.imageBackground}>
          <Text bold h3 style={[styles.title, styles.textColor]}>
            {title}
          </Text>
          <Text bodySmall style={[styles.description, styles.textColor]}>
            {widgetSubtitle}
          </Text>
        </PictureBackground>
      </Card>
    </Touchable>
  );
}

/*
 * Reads the member's plans, matches them with their content and shows them in a swiper. The
 * spacing depends on the measured width of the container, so it is worked out again after layout.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAsyncResource } from '@core/sdk';
import { isDefined } from '@core/utils';
import { Swiper, useHasLargeText } from '@ui';

import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { ActionPlanCarouselCard } from './ActionPlanCarouselCard';

const GAP = 12;

/** A card for each of the member's plans. */
export function ActionPlanCarousel() {
  const { actionPlansService, content } = useMyHealthDashboardContextOnly();
  const { styles } = useMyHealthDashboardContext('actionPlanCarouselCard');
  const [readPlans] = useAsyncResource(actionPlansService.getActionPlans, []);
  // Zero until the first layout. The spacing is held at zero or above, so the first render does
  // not get a negative one.
  const [width, setWidth] = useState(0);
  // The service decides which plans appear and in what order; the content supplies what is shown.
  // An id without content is dropped.
  const plans = readPlans()
    .actionPlans.map(({ id }) => content.actionPlans[id])
    .filter(isDefined);
  // Large text gets a card as wide as the screen.
  const hasLargeText = useHasLargeText();
  // For example, at a width of 390 large text gives a card of 378 and a spacing of 0. A card 300
  // wide would give (390 - 300 - 12) / 2 = 39.
  const cardWidth = hasLargeText ? width - GAP : Number(styles.card.width);

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.carousel}
      testID="myHealthDashboard.actionPlanModule.carousel"
    >
      <Swiper activeSlideAlignment="start" cardInset={GAP / 2} cardSpacing={Math.max(0, (width - cardWidth - GAP) / 2)}>
        {plans.map((plan) => (
          <ActionPlanCarouselCard actionPlan={plan} key={plan.id} />
        ))}
      </Swiper>
    </View>
  );
}

/*
 * Shows the action plans on the dashboard: the active plan in its header card, then the other
 * plans as a row of cards with dots below. The carousel view model supplies the plans and is asked
 * to load on each focus. An error takes the place of the plans, and the loading indicator appears
 * only while there is no data yet. The popup with a message about the plan is mounted in all of
 * these cases.
 */
import { BodyCopy, BodyLink, ComponentLoadingIndicator, H3 } from '@components';
import { useCallback, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, useWindowDimensions, View } from 'react-native';

import { clamp } from '@core/utils';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { TAVRIN_ANALYTICS } from '../../tags';
import { getContentImage } from '../../utils/contentImage';
import { PlanError } from '../components/PlanError';
import type { ActionPlan } from '../data/ActionPlan';
import { ActionPlanCard } from './ActionPlanCard';
import { ActionPlanHeaderCard } from './ActionPlanHeaderCard';
import { ActionPlanInAppModal } from './ActionPlanInAppModal';

const CARD_WIDTH = 150;
/**
 * Added to the card width for the snapping, so it has to equal the space that the styles leave
 * between cards. Otherwise the stops drift further from the card edges with each card.
 */
const GAP = 12;

function PlanCards({ onPress, plans }: { onPress: (plan: ActionPlan) => void; plans: ActionPlan[] }) {
  const styles = useStyles().actionPlansCarousel;
  const { fontScale, width } = useWindowDimensions();
  // Cards grow with the font size but never shrink below 150 or exceed 80% of the window. A scale
  // of 1.5 in a window of 390 gives 225, while a scale of 2 in a window of 320 is held at 256
  // instead of 300.
  const cardWidth = Math.min(CARD_WIDTH * Math.max(1, fontScale), width * 0.8);
  const [position, setPosition] = useState(0);
  const last = plans.length - 1;

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The last cards end side by side, so the dots go by how much has been scrolled.
    const range = contentSize.width - layoutMeasurement.width;
    // With 5 plans, a content width of 1000 and a viewport of 400, the range is 600, and an offset
    // of 300 gives 0.5 * 4, so the dot at index 2 is active. The clamp covers offsets beyond the
    // ends, as when the list bounces. If everything fits there is no range to divide by, and the
    // first dot stays active.
    setPosition(range > 0 ? Math.round(clamp(contentOffset.x / range, 0, 1) * last) : 0);
  };

  return (
    <>
      <ScrollView
        contentContainerStyle={styles.cards}
        decelerationRate="fast"
        horizontal
        onScroll={onScroll}
        scrollEventThrottle={64}
        showsHorizontalScrollIndicator={false}
        snapToInterval={cardWidth + GAP}
      >
        {plans.map((plan) => (
          <ActionPlanCard
            backgroundImage={getContentImage(plan.images.card)}
            content={plan.widgetSubtitle}
            key={plan.actionPlanId}
            onPress={() => onPress(plan)}
            styleOverrides={{ rootContainer: { width: cardWidth } }}
            title={plan.planName}
          />
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {plans.map(({ actionPlanId }, index) => (
          <View key={actionPlanId} style={index === position ? styles.activeDot : styles.inactiveDot} />
        ))}
      </View>
    </>
  );
}

/** The dashboard's action plans: the member's own, and those that they could choose. */
export function ActionPlansCarousel() {
  const [viewModel, state] = useViewModel('actionPlanCarousel');
  const { actionPlans, activeActionPlan, data, error, loading, nextTask } = state;
  const { carousel } = useContent().actionPlans;
  const styles = useStyles().actionPlansCarousel;
  useNavFocusEffect(useCallback(() => void viewModel.load(), [viewModel]));

  // Tracks the press before leaving the screen. The button name for a card is the name of its
  // plan. The params are copied into a new object, so a call without them passes an empty one.
  const open = (route: EngagementRoutes, button: string, params?: object) => {
    viewModel.track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, `My Health Dashboard - Action Plans - ${button}`);
    viewModel.navigate(route, { params: { ...params } });
  };
  // Compares by identity, so the active plan has to be the same object as its entry in the list,
  // or it would show up twice. Without an active plan the list stays whole.
  const others = actionPlans.filter((plan) => plan !== activeActionPlan);

  // The link to all plans appears only if there are plans besides the active one.
  return (
    <View style={styles.rootContainer}>
      <View style={styles.headContainer}>
        <H3 styleOverrides={{ h3: styles.title }}>{carousel.header}</H3>
        {others.length > 0 && (
          <BodyLink
            accessibilityLabel={`${carousel.viewAll}, ${carousel.header}`}
            onPress={() => open(EngagementRoutes.ACTION_PLAN_SELECT, 'View All')}
            styleOverrides={styles.viewAll}
          >
            {carousel.viewAll}
          </BodyLink>
        )}
      </View>
      {error && <PlanError error={error} onPress={() => void viewModel.load()} />}
      {/* What was read before stays while it is read again. */}
      {!error && !data && <ComponentLoadingIndicator isVisible={loading} loadingText={carousel.loading} />}
      {!error && data && (
        <>
          {activeActionPlan && <ActionPlanHeaderCard data={data} nextTask={nextTask} plan={activeActionPlan} />}
          <BodyCopy>{carousel.subHeader}</BodyCopy>
          <PlanCards
            onPress={({ actionPlanId, planName }) =>
              open(EngagementRoutes.ACTION_PLAN_SETUP, planName, { actionPlanId })
            }
            plans={others}
          />
        </>
      )}
      <ActionPlanInAppModal />
    </View>
  );
}

/*
 * Shows a heading with a link to all plans, and below it the active plan, if there is one, above
 * the carousel. The data is read inside the error boundary, so a failure there leaves the heading
 * and the link in place.
 */
import { View } from 'react-native';

import { ArrowLink, ScrollViewContentNoPadding, Text, useHasLargeText } from '@ui';

import { Screen } from '../../contract';
import { useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { ActionPlanCarousel } from './ActionPlanCarousel';
import { ActiveActionPlan } from './ActiveActionPlan';

/**
 * A component of its own because its hooks read the plans. Called in ActionPlansModule itself,
 * they would fail outside the boundary that module renders.
 */
function Plans() {
  const { actionPlan } = useActiveActionPlan();
  return (
    <>
      {actionPlan && <ActiveActionPlan actionPlan={actionPlan} />}
      <ActionPlanCarousel />
    </>
  );
}

/** The dashboard's way into action plans. */
export function ActionPlansModule() {
  const { content, navigation, styles, testId, theme } = useMyHealthDashboardContext('actionPlansModule');

  // The expected height grows with the theme's scale: 360 at a scale of 1, 540 at 1.5.
  return (
    <ScrollViewContentNoPadding noExtraPadding>
      <View style={styles.container}>
        <View style={styles.headerRow}>
          <Text h3 role="heading" style={styles.title}>
            {content.title}
          </Text>
          <ArrowLink
            label={content.viewAll}
            onPress={() => navigation.navigate(Screen.ACTION_PLANS_LANDING)}
            testID={testId`viewAll`}
          />
        </View>
        <Text bodySmall style={[styles.subHeaderContainer, useHasLargeText() && { marginTop: 0 }]}>
          {content.subHeader}
        </Text>
        <theme.errorBoundary.inline expectedHeight={360 * theme.scale}>
          <Plans />
        </theme.errorBoundary.inline>
      </View>
    </ScrollViewContentNoPadding>
  );
}

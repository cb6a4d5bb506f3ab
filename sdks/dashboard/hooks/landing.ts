/*
 * Hooks that run when the home screen appears: one ends its load trace, one reports the landing
 * state, and one may show a welcome message.
 */
import { useEffect, useEffectEvent } from 'react';

import { CommonModalEvent, eventBus } from '@core/events';
import { useRefocusEffect } from '@core/hooks';
import type { Metrics } from '@core/host';

import { DASHBOARD_TAGS, DashboardFeatures, DashboardPerformanceTraces } from '../contract';
import { useDashboardContextOnly } from '../DashboardContext';

/** Ends the trace that the home tab started. */
export function useDashboardPerformance(metrics: Metrics): void {
  useEffect(() => metrics.stopTrace(DashboardPerformanceTraces.DASHBOARD_LOAD_START_TO_DASHBOARD_VIEW), [metrics]);
}

export function useDashboardAnalytics(metrics: Metrics): void {
  useRefocusEffect(() => metrics.trackState(DASHBOARD_TAGS.STATES.LANDING));
}

/** Greets the members of one employer group, once each time home opens anew. */
export function usePelliverWelcomeMessage(): void {
  const { content, features } = useDashboardContextOnly();
  // An effect event reads the current content and features without making them dependencies.
  const greet = useEffectEvent(() => {
    if (!features.isEnabled(DashboardFeatures.WELCOME_MESSAGE)) return;
    const { description, title } = content.homeScreen.pelliverWelcome;
    eventBus.emit(CommonModalEvent.SHOW, { message: description, title });
  });
  // The empty list limits this to mounting, so turning the feature on later shows nothing until
  // home mounts again.
  useEffect(() => greet(), []);
}

/*
 * Listens for the screen's removal from the navigator and sends one analytics event for it, on
 * mobile only. A caller can choose the event by a function; otherwise the usual back arrow event
 * is sent.
 */
import { type IdTag, useIsMobile, useMetrics } from '@microapps/runtime';
import { useEffect } from 'react';

import { consoleLog } from '@core/utils';

import { useClaimsNavigation } from '../navigation';

interface BackButtonAnalyticsOptions {
  analyticsProperties?: Record<string, string>;
  getAnalyticsEvent?: () => string;
}

/** Reports that the member has left the screen, by whatever way back. */
export function useBackButtonAnalytics(
  analyticsId: IdTag,
  componentName: string,
  { analyticsProperties, getAnalyticsEvent }: BackButtonAnalyticsOptions = {},
): void {
  const isMobile = useIsMobile();
  const navigation = useClaimsNavigation();
  const { trackAction } = useMetrics(componentName);

  useEffect(() => {
    function getEvent() {
      const usual = analyticsId`back-arrow-click`;
      try {
        // A callback that throws must not disturb the navigation, so the error is logged and the
        // usual event goes out.
        return getAnalyticsEvent?.() ?? usual;
      } catch (error) {
        consoleLog.warn('Back button analytics error:', error);
        return usual;
      }
    }
    // addListener returns its unsubscribe function, which the effect hands back as cleanup.
    // Callers should keep their options stable between renders, or the listener is replaced each
    // time.
    return navigation.addListener('beforeRemove', () => {
      if (isMobile) void trackAction(getEvent(), analyticsProperties);
    });
  }, [analyticsId, analyticsProperties, getAnalyticsEvent, isMobile, navigation, trackAction]);
}

/*
 * Carries analytics through the React tree in two contexts: one holds the handler that receives
 * events, the other the properties that a subtree shares. useMetrics joins them: it adds the
 * shared properties and the component's name, then calls the provider's track functions, which add
 * the type and pass the event to the handler.
 */
import { createContext, type ReactNode, use, useMemo, useState } from 'react';

import type { AnalyticsData, AnalyticsHandler } from './types';

type Track = (event: string, data?: AnalyticsData) => Promise<void>;

interface AnalyticsContextValue {
  handler: AnalyticsHandler;
  setHandler: (handler: AnalyticsHandler) => void;
  trackAction: Track;
  trackState: Track;
}

const nothing = async () => {};

/**
 * Holds where no AnalyticsProvider is above: events vanish quietly, and setHandler changes
 * nothing.
 */
const AnalyticsContext = createContext<AnalyticsContextValue>({
  handler: { handle: nothing, integrationMode: 'events' },
  setHandler: () => {},
  trackAction: nothing,
  trackState: nothing,
});

/** `handler` is the first one; only `setHandler` replaces it. */
export function AnalyticsProvider({ children, handler: first }: { children?: ReactNode; handler: AnalyticsHandler }) {
  const [{ handler }, setState] = useState({ handler: first });
  // Depends on the handler itself, not on the state object around it, so setting the same handler
  // again gives consumers no new value.
  const value = useMemo(() => {
    // The type is spread last: data with the type 'action' sent through trackState still arrives
    // as 'state'.
    const track =
      (type: 'action' | 'state'): Track =>
      (event, data) =>
        handler.handle({ event, data: { ...data, type } });
    return {
      handler,
      setHandler: (next: AnalyticsHandler) => setState({ handler: next }),
      trackAction: track('action'),
      trackState: track('state'),
    };
  }, [handler]);
  return <AnalyticsContext value={value}>{children}</AnalyticsContext>;
}

export const useAnalytics = () => use(AnalyticsContext);

const AnalyticsPropsContext = createContext<AnalyticsData>({});

/** Properties that every event of the subtree carries. */
export function AnalyticsPropsProvider({
  analyticsProperties,
  children,
}: {
  analyticsProperties?: AnalyticsData;
  children?: ReactNode;
}) {
  const outer = useAnalyticsPropsContext();
  // Inner properties win: { a: 1, b: 1 } outside and { b: 2, c: 2 } inside give { a: 1, b: 2, c: 2
  // }. An object written inline is new at each render, and so are then the functions of useMetrics
  // below it.
  const value = useMemo(() => ({ ...outer, ...analyticsProperties }), [analyticsProperties, outer]);
  return <AnalyticsPropsContext value={value}>{children}</AnalyticsPropsContext>;
}

export const useAnalyticsPropsContext = () => use(AnalyticsPropsContext);

/** For events that a screen sends itself; the kit's controls report their own. */
export function useMetrics(componentName: string) {
  const { trackAction, trackState } = useAnalytics();
  const shared = useAnalyticsPropsContext();
  // The event's own data wins over the shared properties, and componentName over both. The memo
  // keeps the functions stable, so effects can depend on them.
  return useMemo(() => {
    const named =
      (track: Track): Track =>
      (event, data) =>
        track(event, { ...shared, ...data, componentName });
    return { trackAction: named(trackAction), trackState: named(trackState) };
  }, [componentName, shared, trackAction, trackState]);
}

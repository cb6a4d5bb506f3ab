import { type AnalyticsData, useAnalytics, useAnalyticsPropsContext } from '@microapps/runtime/analytics';
import { isWebPage } from '@microapps/runtime/device';
import { useCallback, useEffect, useMemo } from 'react';

import { capitalize } from '@core/format';

type AnalyticsKey = string | (() => string);

/** What a pressable component reports. Without `analytics`, its test id is the name. */
export interface ActionAnalytics {
  analytics?: AnalyticsKey;
  analyticsProperties?: AnalyticsData;
}

export interface StateAnalytics {
  analyticsState?: AnalyticsKey;
  analyticsStateProperties?: AnalyticsData;
  visible: boolean;
}

type DataSet = Record<string, string>;

const readKey = (key: AnalyticsKey | undefined) => (typeof key === 'function' ? key() : key);

/** What a tag manager on a web page reads from the element. */
function toDataSet(key: string, properties: AnalyticsData): DataSet {
  const entries = Object.entries(properties).map(([name, value]) => [`analytics${capitalize(name)}`, String(value)]);
  return { analytics: key, ...Object.fromEntries(entries) };
}

export function useAnalyticsHandler() {
  const { handler, trackAction } = useAnalytics();
  const shared = useAnalyticsPropsContext();
  const usesAttributes = isWebPage() && handler.integrationMode === 'attributes';

  /** Reports the press, and then runs the component's own reaction. */
  const createAnalyticsHandler = useCallback(
    <A extends unknown[]>({ analytics, analyticsProperties }: ActionAnalytics, callback?: (...args: A) => unknown) =>
      (...args: A): void => {
        const key = readKey(analytics);
        if (key) void trackAction(key, { ...shared, ...analyticsProperties });
        callback?.(...args);
      },
    [shared, trackAction],
  );

  const getDataSet = useCallback(
    ({ analytics, analyticsProperties }: ActionAnalytics): DataSet | undefined => {
      const key = isWebPage() ? readKey(analytics) : undefined;
      if (!key) return undefined;
      return usesAttributes ? toDataSet(key, { ...shared, ...analyticsProperties }) : {};
    },
    [shared, usesAttributes],
  );

  return { createAnalyticsHandler, getDataSet };
}

export function useAnalyticsTracking({ analytics, analyticsProperties }: ActionAnalytics) {
  const { createAnalyticsHandler, getDataSet } = useAnalyticsHandler();
  return useMemo(() => {
    const declaration = { analytics, analyticsProperties };
    return {
      dataSet: getDataSet(declaration),
      handleAnalytics: <A extends unknown[]>(callback?: (...args: A) => unknown) =>
        createAnalyticsHandler(declaration, callback),
    };
  }, [analytics, analyticsProperties, createAnalyticsHandler, getDataSet]);
}

/** Reports what the member sees: once when it is drawn, and whenever it appears or goes. */
export function useStateAnalytics({ analyticsState, analyticsStateProperties, visible }: StateAnalytics) {
  const { handler, trackState } = useAnalytics();
  const shared = useAnalyticsPropsContext();

  const handleStateChange = useCallback(
    (state: { visible: boolean }) => {
      const key = readKey(analyticsState);
      if (key) void trackState(key, { visible: String(state.visible), ...shared, ...analyticsStateProperties });
    },
    [analyticsState, analyticsStateProperties, shared, trackState],
  );
  useEffect(() => handleStateChange({ visible }), [handleStateChange, visible]);

  const key = isWebPage() && handler.integrationMode === 'attributes' ? readKey(analyticsState) : undefined;
  const dataSet: DataSet = {
    ...(key && toDataSet(key, { ...shared, ...analyticsStateProperties })),
    ...(isWebPage() && { analyticsVisible: String(visible) }),
  };
  return { dataSet, handleStateChange };
}

/*
 * Maps the debug screens to their components and titles in one stack. Both are functions of the
 * debug context, so titles come from the content and a component can come from the host.
 */
import { createFeatureStack } from '@core/navigation';

import { type DebugParamList, Screen } from './contract';
import { type DebugContextValue, useDebugContextOnly } from './DebugContext';
import { AnalyticsLog } from './screens/AnalyticsLog/AnalyticsLog';
import { Debug } from './screens/Debug/Debug';
import { Log } from './screens/Log/Log';
import { RequestLog } from './screens/RequestLog/RequestLog';
import { RequestLogDetail } from './screens/RequestLogDetail/RequestLogDetail';

/**
 * The keys have to match `DebugParamList`, which types the parameters of the same screens.
 */
export const DebugNavigator = createFeatureStack<DebugContextValue, DebugParamList>(useDebugContextOnly, {
  [Screen.DEBUG]: { getComponent: () => Debug, title: ({ content }) => content.debug.title },
  [Screen.ANALYTICS_LOG]: { getComponent: () => AnalyticsLog, title: ({ content }) => content.analyticsLog.title },
  [Screen.APP_LOG]: { getComponent: () => Log, title: ({ content }) => content.logs.title },
  [Screen.REQUEST_LOG]: { getComponent: () => RequestLog, title: ({ content }) => content.requestLog.title },
  [Screen.REQUEST_LOG_DETAILS]: {
    getComponent: () => RequestLogDetail,
    title: ({ content }) => content.requestLogDetail.title,
  },
  [Screen.WELLNESS_DEMO]: {
    // Taken from the context and not imported, so the debug menu has no dependency on the wellness
    // area.
    getComponent: ({ wellnessDemo }) => wellnessDemo,
    title: ({ content }) => content.debug.wellnessDemo,
  },
});

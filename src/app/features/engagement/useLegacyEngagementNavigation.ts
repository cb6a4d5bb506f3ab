/*
 * Prepares what the navigator needs to mount the wellness screens. Until the area has started and
 * its texts are there, the dashboard route alone is offered and shows NotStarted. After that the
 * SDK's stack is turned into screens with the host's header, and the dashboard route gets the
 * host's component.
 */
import { type ComponentProps, useMemo } from 'react';

import { BehaviorSubject } from '@core/events';
import { useBehaviorSubject } from '@core/hooks';
import { isOfEnumType } from '@core/utils';
import { Engagement, EngagementRoutes } from '@sdks/engagement';
import type { MyHealthDashboardNavigator } from '@sdks/myhealthdashboard';
import { MyHealthDashboardFeatures } from '@sdks/myhealthdashboard/contract';

import { useTavrinContext } from '../../state';
import { MyHealthDashboard } from './MyHealthDashboard';
import { NotStarted } from './NotStarted';
import { getScreenOptions } from './screenOptions';
import type { Start } from './startState';
import { useEngagementSDKConfig } from './useEngagementSDKConfig';

type AdditionalScreens = NonNullable<ComponentProps<typeof MyHealthDashboardNavigator>['additionalScreens']>;

/**
 * Stands in while there is no SDK instance. Its undefined value keeps the NotStarted branch below
 * in force, and being outside the hook it is the same subject on each render.
 */
const noTexts = new BehaviorSubject(undefined);

const isEngagementRoute = isOfEnumType(EngagementRoutes);

/** What mounts the wellness screens beside those of the health dashboard. */
export function useLegacyEngagementNavigation(start: Start) {
  const { businessContext, content } = useTavrinContext();
  const { theme } = businessContext;
  const { title } = content.engagementIntegration.dashboard;
  // The titles are in its language, which it changes a moment after the host.
  const [texts] = useBehaviorSubject(Engagement.instance?.content ?? noTexts);

  // texts is a dependency because the screens' titles follow its language: a change of texts
  // builds the options anew.
  const additionalScreens = useMemo((): AdditionalScreens => {
    const dashboard = (getComponent: AdditionalScreens[string]['getComponent']) => ({
      getComponent,
      options: theme.headers.internal({ headerBackVisible: false, title }),
    });
    // Keeps the dashboard route, since initialRouteName below may name it even when nothing has
    // started.
    if (start !== 'started' || !texts) return { [EngagementRoutes.DASHBOARD]: dashboard(() => NotStarted) };

    const screens = Object.entries(Engagement.instance?.getStackNavigator() ?? {}).map(([route, screen]) => {
      // A route unknown to EngagementRoutes stops the build of the screens with its name in the
      // error, instead of being mounted.
      if (!isEngagementRoute(route))
        throw new Error(`${route} is not an EngagementRoute but is being used in the navigation stack`);
      if (route === EngagementRoutes.DASHBOARD) return [route, dashboard(() => MyHealthDashboard)];
      // A function, because the header depends on the parameters of the opened route, for example
      // a title among them.
      const options = (props: { route: { params?: object } }) =>
        theme.headers.internal(getScreenOptions(screen, props.route.params));
      const { about, getComponent, isEnd } = screen;
      return [route, { about, getComponent, isEnd, options }];
    });
    return Object.fromEntries(screens);
  }, [start, texts, theme, title]);

  const isMigrated = businessContext.enabledFeatures.has(
    MyHealthDashboardFeatures.MIGRATION_MY_HEALTH_DASHBOARD_LANDING,
  );
  // With the landing flag on, DASHBOARD moves to the health dashboard's own landing screen, so it
  // is no longer named as the start.
  return {
    additionalScreens,
    initialRouteName: isMigrated ? undefined : EngagementRoutes.DASHBOARD,
    legacyEngagementConfig: useEngagementSDKConfig(),
  };
}

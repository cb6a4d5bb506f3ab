import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';

import type { NavigationHandler } from '@core/host';
import { AppUrl, BACK_TO_PREVIOUS_PARAM, isOfEnumType } from '@core/models';
import type { NavigationService } from '@sdks/engagement';
import { EngagementRoutes } from '@sdks/engagement/contract';

import { navigationRef } from '../../navigation/navigationRef';
import { ScreenNames } from '../../navigation/ScreenNames';
import { getMovedScreen, moveParams } from './routeMoves';

const isAppUrl = isOfEnumType(AppUrl);

/** Whether one of the navigators around the open screen has the route. */
function isInReach(route: string): boolean {
  let state: NavigationState | PartialState<NavigationState> | undefined = navigationRef.getRootState();
  while (state && !state.routeNames?.includes(route)) state = state.routes[state.index ?? 0]?.state;
  return state !== undefined;
}

/** Going there ends what was opened from them, so that the way back does not lead through it again. */
const STARTS: string[] = [EngagementRoutes.CAREPLAN_GOALS, EngagementRoutes.DASHBOARD];

/** The way from the wellness screens to each other and out of the area. */
export function getNavigationService(
  navigationHandler: NavigationHandler,
  getEnabledFeatures: () => ReadonlySet<string>,
): NavigationService {
  type Request = Parameters<NavigationService['push']>[0];
  const moved = ({ params, routeName }: Request) =>
    [getMovedScreen(routeName, getEnabledFeatures()) ?? routeName, moveParams(routeName, params)] as const;
  /** From elsewhere the area's own tab opens, and going back leads to the screen that opened it. */
  const openInTab = (screen: string, params?: object) =>
    CommonActions.navigate(ScreenNames.WELLNESS_TAB, {
      initial: false,
      params: { ...params, [BACK_TO_PREVIOUS_PARAM]: true },
      screen,
    });
  const open = (request: Request, action: (screen: string, params?: object) => NavigationAction) => {
    const [screen, params] = moved(request);
    dispatch(isInReach(screen) ? action(screen, params) : openInTab(screen, params));
  };
  const dispatch = (action: Parameters<typeof navigationRef.dispatch>[0]) => {
    if (navigationRef.isReady()) navigationRef.dispatch(action);
  };

  const isLeft = ({ from }: Pick<Request, 'from'>) =>
    from !== undefined && navigationRef.isReady() && !from.includes(navigationRef.getCurrentRoute()?.name ?? '');

  return {
    getNavigationParams: ({ route }) => ({ ...route?.params }),
    navigate(request) {
      if (isLeft(request)) return;
      const { params, routeName } = request;
      // The partner's rewards are a feature of their own.
      const action = routeName === EngagementRoutes.INCENTIVES ? AppUrl.INCENTIVES_LANDING : routeName;
      if (isAppUrl(action)) navigationHandler.linkTo({ action, params });
      else
        open(request, (screen, screenParams) =>
          CommonActions.navigate(screen, screenParams, { pop: STARTS.includes(routeName) }),
        );
    },
    pop(request) {
      if (!isLeft(request)) dispatch(StackActions.pop(request.n));
    },
    push: (request) => open(request, StackActions.push),
    replace(request) {
      if (isLeft(request)) return;
      const { above } = request;
      if (above) dispatch(CommonActions.navigate(moved({ routeName: above })[0], undefined, { pop: true }));
      dispatch((above ? StackActions.push : StackActions.replace)(...moved(request)));
    },
  };
}

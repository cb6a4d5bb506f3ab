import { CommonActions, StackActions } from '@react-navigation/native';

import type { NavigationHandler } from '@core/host';
import { AppUrl, isOfEnumType } from '@core/models';
import type { NavigationService } from '@sdks/engagement';

import { navigationRef } from '../../navigation/navigationRef';
import { getMovedScreen, moveParams } from './routeMoves';

const isAppUrl = isOfEnumType(AppUrl);

/** The way from the wellness screens to each other and out of the area. */
export function getNavigationService(
  navigationHandler: NavigationHandler,
  getEnabledFeatures: () => ReadonlySet<string>,
): NavigationService {
  type Request = Parameters<NavigationService['push']>[0];
  const moved = ({ params, routeName }: Request) =>
    [getMovedScreen(routeName, getEnabledFeatures()) ?? routeName, moveParams(routeName, params)] as const;
  const dispatch = (action: Parameters<typeof navigationRef.dispatch>[0]) => {
    if (navigationRef.isReady()) navigationRef.dispatch(action);
  };

  return {
    getNavigationParams: ({ route }) => ({ ...route?.params }),
    navigate(request) {
      if (isAppUrl(request.routeName)) navigationHandler.linkTo({ action: request.routeName, params: request.params });
      else dispatch(CommonActions.navigate(...moved(request)));
    },
    pop: ({ n }) => dispatch(StackActions.pop(n)),
    push: (request) => dispatch(StackActions.push(...moved(request))),
    replace: (request) => dispatch(StackActions.replace(...moved(request))),
  };
}

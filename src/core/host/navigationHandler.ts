import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { BACK_TO_PREVIOUS_PARAM } from '../models';

export interface LinkRequest {
  /** An `AppUrl`, an app path with its query, or an outside address. */
  action: string;
  params?: object;
  /** Leaving the destination returns to the screen that opened it. */
  [BACK_TO_PREVIOUS_PARAM]?: boolean;
}

/** A screen's navigation object, as far as the host uses it. */
export type ScreenNavigation = Pick<NavigationProp<ParamListBase>, 'addListener' | 'dispatch' | 'isFocused'>;

/** The way from one feature to another. */
export interface NavigationHandler {
  linkTo(request: LinkRequest): void;
  /** Hides the floating chat entry while the screen that owns `navigation` is shown. */
  requestHideChat(navigation: ScreenNavigation): void;
}

export interface MaintenanceInterceptor {
  /** True when the screen is under maintenance and the member has been sent to the maintenance screen instead. */
  checkAndIntercept(screenName: string, navigation: NavigationProp<ParamListBase>): boolean;
}

import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { BACK_TO_PREVIOUS_PARAM } from '../models';

export interface LinkRequest {
  /** An `AppUrl`, an app path with its query, or an outside address. */
  action: string;
  params?: object;
  /** Leaving the destination returns to the screen that opened it. */
  [BACK_TO_PREVIOUS_PARAM]?: boolean;
}

/** A feature's share of the linking configuration: the app path of each screen that a link can open. */
export interface NavConfig {
  /** The screen that lies beneath any other one opened by a link. */
  initialRouteName?: string;
  path?: string;
  /** More paths that open the same screen. */
  alias?: string[];
  /** Turns the text of a query parameter into the route parameter. */
  parse?: Record<string, (value: string) => unknown>;
  screens?: Record<string, string | NavConfig>;
}

/** A screen's navigation object, as far as the host uses it. */
export type ScreenNavigation = Pick<NavigationProp<ParamListBase>, 'addListener' | 'dispatch' | 'isFocused'>;

/** The way from one feature to another. */
export interface NavigationHandler {
  linkTo(request: LinkRequest): void;
  /** Whether `linkTo` would lead anywhere. A control is offered only for a destination that the app has. */
  canLinkTo(action: string): boolean;
  /** Hides the floating chat entry while the screen that owns `navigation` is shown. */
  requestHideChat(navigation: ScreenNavigation): void;
}

export interface MaintenanceInterceptor {
  /** True when the screen is under maintenance and the member has been sent to the maintenance screen instead. */
  checkAndIntercept(screenName: string, navigation: NavigationProp<ParamListBase>): boolean;
}

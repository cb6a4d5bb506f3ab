import { Emitter } from './Emitter';

export enum RouteEvent {
  ROUTE_CHANGE = 'ROUTE_CHANGE',
}

export interface RouteChange {
  /** Absent for a screen that has no app URL. */
  appUrl?: string;
  screenName?: string;
}

export const routeEmitter = new Emitter<{ [RouteEvent.ROUTE_CHANGE]: RouteChange }>();

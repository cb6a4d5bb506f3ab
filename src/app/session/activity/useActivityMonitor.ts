import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isActionUnderWay } from '@core/device';
import { AuthEvent, CommonModalEvent, eventBus, RouteEvent, routeEmitter } from '@core/events';
import { useInterval } from '@core/hooks';
import { INACTIVITY_LIMIT_SECONDS } from '@core/lifecycle';
import { appState } from '@platform/appState';
import { links } from '@platform/links';
import type { PopupButton } from '@ui';

import { NotificationEvent, pushNotificationsService } from '../../push';
import { useTavrinContext } from '../../state';
import { pageActivity } from './pageActivity';
import { useRefreshOnReturn } from './useRefreshOnReturn';

const COUNTDOWN_SECONDS = 2 * 60;

export function useActivityMonitor() {
  const labels = useTavrinContext().content.activityMonitor;
  // Measured on the clock, because timers stand still while the app is in the background. Setting it back adds no time.
  const idle = useRef({ lastLook: 0, milliseconds: 0 });
  const hasEnded = useRef(false);
  const [timeToLogout, setTimeToLogout] = useState<number>();

  function secondsLeft(): number {
    const { lastLook, milliseconds } = idle.current;
    const now = Date.now();
    idle.current = { lastLook: now, milliseconds: milliseconds + Math.max(0, now - lastLook) };
    return Math.ceil(INACTIVITY_LIMIT_SECONDS - idle.current.milliseconds / 1000);
  }

  function signOut(userInteraction: boolean) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    const preset = isActionUnderWay() ? 'sessionTimeoutWhileSending' : 'sessionTimeout';
    setTimeToLogout(undefined);
    eventBus.emit(AuthEvent.LOGOUT, { userInteraction });
    if (!userInteraction) eventBus.emit(CommonModalEvent.SHOW, { preset });
  }

  function check() {
    const left = secondsLeft();
    if (left <= 0) signOut(false);
    else if (!hasEnded.current) setTimeToLogout(left <= COUNTDOWN_SECONDS ? left : undefined);
  }

  function stayActive() {
    if (secondsLeft() > 0) idle.current.milliseconds = 0;
    check();
  }

  const onReturn = useEffectEvent(check);
  useEffect(() => {
    idle.current = { lastLook: Date.now(), milliseconds: 0 };
    const stops = [
      appState.onChange(() => onReturn()),
      // A link or notification that brings the app back comes before that. A session that is over must not use it up.
      links.onUrl(() => onReturn()),
      pushNotificationsService.on(NotificationEvent.NOTIFICATION, () => onReturn()).remove,
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
  // It listens after the check, which may end the session.
  useRefreshOnReturn(hasEnded);
  useInterval(check, 1000);

  // A screen reader activates controls without a touch.
  const onSignOfLife = useEffectEvent(stayActive);
  useEffect(() => routeEmitter.on(RouteEvent.ROUTE_CHANGE, () => onSignOfLife()).remove, []);
  useEffect(() => pageActivity.subscribe(() => onSignOfLife()), []);

  const buttons: PopupButton[] = [
    { onPress: () => signOut(true), style: 'cancel', testID: 'activityMonitor.signOut', text: labels.signOut },
    { onPress: stayActive, testID: 'activityMonitor.staySignedIn', text: labels.staySignedIn },
  ];

  return {
    buttons,
    labels,
    showAlert: timeToLogout !== undefined,
    stayActive,
    timeToLogout: timeToLogout ?? 0,
  };
}

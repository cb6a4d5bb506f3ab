/*
 * Registers the feedback SDK once its keys are known, then reports screens to it as named events.
 * Three effects share the work: registration, which sets isReady; the member's id, which follows
 * login and logout regardless of isReady; and the screen listener, which waits for isReady.
 */
import { useEffect, useState } from 'react';

import { AuthEvent, eventBus, RouteEvent, routeEmitter } from '@core/events';
import { AppUrl, Environment } from '@core/models';
import { consoleLog } from '@core/utils';
import { feedback } from '@platform/vendors';

import type { BusinessContext } from '../business/BusinessContext';
import { IS_RELEASE_BUILD } from '../environment';

/** The events that the feedback vendor hears when a screen is shown; its prompts are tied to them. */
const APPTENTIVE_TAG_MAP = new Map<string | undefined, string[]>([
  [AppUrl.BENEFITS_LANDING, ['benefits_viewed']],
  [AppUrl.CLAIMS_LANDING, ['claims_viewed']],
  [AppUrl.DASHBOARD, ['dashboard_viewed']],
  [AppUrl.FIND_CARE_SEARCH, ['find_care_viewed']],
  [AppUrl.IDCARD_LANDING, ['id_card_viewed']],
  [AppUrl.MESSAGE_CENTER_SUMMARY, ['messages_viewed']],
  [AppUrl.PHARMACY_LANDING, ['pharmacy_viewed']],
]);

function engage(event: string): void {
  feedback.engage(event).catch(consoleLog.warn);
}

/** Starts the feedback SDK and tells it who is signed in and which screen they see. */
export function useApptentive(businessContext: BusinessContext): void {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    if (businessContext.environment === Environment.PROD && !IS_RELEASE_BUILD) {
      consoleLog.warn(
        'Apptentive: skipping initializtion to prevent crash when using prod config w/ non-prod bundle id',
      );
      return;
    }
    const { key, signature } = businessContext.getAppConfig().apptentive;
    // Setting isReady runs this effect again, and the check stops that run from registering a
    // second time.
    if (!key || !signature || isReady) return;

    let isCurrent = true;
    feedback.register({ key, signature }).then(
      () => {
        // If the context changed or the component unmounted meanwhile, this result is dropped.
        // After a context change the newer run registers by itself and reports the launch.
        if (!isCurrent) return;
        engage('app_launch');
        setIsReady(true);
      },
      (error: unknown) => businessContext.logger.error('apptentive initialize error', { error, remote: true }),
    );
    return () => {
      isCurrent = false;
    };
  }, [businessContext, isReady]);

  useEffect(() => {
    const subscriptions = [
      eventBus.on(AuthEvent.LOGIN_SUCCESSFUL, ({ webGuid }) => feedback.addPersonData('WebGuid', webGuid ?? '')),
      eventBus.on(AuthEvent.LOGOUT, () => feedback.removePersonData('WebGuid')),
    ];
    return () => subscriptions.forEach(({ remove }) => remove());
  }, []);

  useEffect(() => {
    // Route changes before registration are not kept for later, so their events are never sent.
    if (!isReady) return;
    // A screen outside the map yields undefined, and the optional call then does nothing.
    return routeEmitter.on(RouteEvent.ROUTE_CHANGE, ({ appUrl }) => APPTENTIVE_TAG_MAP.get(appUrl)?.forEach(engage))
      .remove;
  }, [isReady]);
}

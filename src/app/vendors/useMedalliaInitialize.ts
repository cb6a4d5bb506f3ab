/*
 * Initializes the survey SDK where a key is configured and mirrors the language and one feature
 * flag into its custom parameters. Events bring later changes, while the language is also read
 * from the app state after initialization and after logout.
 */
import { useEffect } from 'react';

import { AppEvent, AuthEvent, eventBus } from '@core/events';
import { CoreFeatures } from '@core/features';
import type { Language, MemberContext } from '@core/models';
import { consoleLog } from '@core/utils';
import { surveys } from '@platform/vendors';

import type { BusinessContext } from '../business/BusinessContext';

function setLanguage(language: Language): void {
  // Only 'ES' gives 'es-us'; every other language is reported as 'en'.
  surveys.setCustomParameter('a.language', language === 'ES' ? 'es-us' : 'en');
}

function setVelkinFlag({ featureFlags }: MemberContext): void {
  surveys.setCustomParameter('a.velkinFlag', featureFlags?.includes(CoreFeatures.VELKIN_MEMBER) ? 'yes' : 'no');
}

/** Starts the survey SDK and keeps its custom parameters current. */
export function useMedalliaInitialize(businessContext: BusinessContext): void {
  useEffect(() => eventBus.on(AppEvent.CHANGE_LANGUAGE, setLanguage).remove, []);
  useEffect(() => eventBus.on(AuthEvent.LOGIN_SUCCESSFUL, setVelkinFlag).remove, []);

  useEffect(() => {
    const forgetMember = () => {
      surveys.clearCustomParameters();
      // Clearing removes the language along with the member's values, so it is put back at once
      // from the state as it is at logout.
      setLanguage(businessContext.state.current.appLanguage);
    };
    return eventBus.on(AuthEvent.LOGOUT, forgetMember).remove;
  }, [businessContext]);

  useEffect(() => {
    const { medalliaKey } = businessContext.getAppConfig().medallia;
    if (!medalliaKey) return;
    surveys.initialize(medalliaKey).then(
      () => {
        consoleLog.info('medallia initialize success');
        setLanguage(businessContext.state.current.appLanguage);
      },
      (error: unknown) => consoleLog.info('medallia initialize error', error),
    );
  }, [businessContext]);
}

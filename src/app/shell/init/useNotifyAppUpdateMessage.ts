/*
 * Shows the update prompt by two routes: by itself when the app is ready and a newer version
 * exists, and on each `UPDATE_APP` event. Only the first route consults and updates the stored
 * version, so a request from the member is answered even for a version already announced.
 */
import { useEffect, useEffectEvent } from 'react';

import { AppEvent, CommonModalEvent, eventBus } from '@core/events';
import { consoleLog, semanticVersionCompare } from '@core/utils';

import { type AppInitValue, AppStatus, useTavrinContext } from '../../state';
import { storage, StorageNamespace } from '../../storage';

const ANNOUNCED_VERSION_KEY = 'notify_app_update';

type UpdateState = Pick<AppInitValue, 'appStatus' | 'appUpdateAvailable' | 'updateApp'> & {
  latestAvailableAppVersion?: string;
};

async function announceOnce(latestVersion: string | undefined, showPrompt: () => void): Promise<void> {
  const store = storage(StorageNamespace.AppUpdateAvailable);
  const announced = await store.getString(ANNOUNCED_VERSION_KEY, '').catch(consoleLog.warn);
  // With 5.1.0 stored, 5.1.0 stays silent and 5.2.0 prompts. With nothing stored the prompt
  // appears.
  if (announced && !(latestVersion && semanticVersionCompare(latestVersion, announced) > 0)) return;
  showPrompt();
  if (latestVersion) await store.setString(ANNOUNCED_VERSION_KEY, latestVersion).catch(consoleLog.warn);
}

/** Offers each new version once, and again whenever the member asks for it. */
export function useNotifyAppUpdateMessage(state: UpdateState): void {
  const { appStatus, appUpdateAvailable, latestAvailableAppVersion, updateApp } = state;
  const { title, message, buttons } = useTavrinContext().content.appUpdateConfirmation;

  // An effect event uses the current texts and `updateApp`, so a change in them neither renews the
  // subscription nor repeats the announcement.
  const showPrompt = useEffectEvent(() =>
    eventBus.emit(CommonModalEvent.SHOW, {
      title,
      message,
      buttons: [
        { text: buttons.cancel, style: 'cancel' },
        { text: buttons.confirm, onPress: updateApp },
      ],
    }),
  );

  useEffect(() => eventBus.on(AppEvent.UPDATE_APP, () => showPrompt()).remove, []);
  // While the app is loading or unavailable nothing is announced; the change to `READY` runs this
  // again.
  useEffect(() => {
    if (appUpdateAvailable && appStatus === AppStatus.READY)
      void announceOnce(latestAvailableAppVersion, () => showPrompt());
  }, [appStatus, appUpdateAvailable, latestAvailableAppVersion]);
}

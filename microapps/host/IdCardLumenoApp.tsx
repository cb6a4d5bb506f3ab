/*
 * Shows the ID card micro app to a signed-in member and also before login, in both cases only
 * after the migration of saved cards has settled. The signed-in variant goes through LumenoApp and
 * its sign-on. The other builds a context without a session and turns each navigation into a trip
 * to the login.
 */
import { IdCardMicroApp, SavedIdCardMicroApp } from '@apps/id-card';
import { MicroAppName } from '@models/lib/common';
import { type ReactNode, useEffect, useMemo, useState } from 'react';

import { useTavrinContext } from '@app/state';
import { eventBus, NavigationEvent } from '@core/events';
import { AppUrl } from '@core/models';
import { consoleLog } from '@core/utils';

import { LumenoApp } from './LumenoApp';
import { migrateOfflineIdCardToLumeno } from './savedIdCards';
import { useLumenoMicroApp } from './useLumenoMicroApp';

/** Waits until the cards that the native feature has saved are where the micro app looks for them. */
function AfterMigration({ children }: { children: ReactNode }) {
  const [isDone, setIsDone] = useState(false);
  // A failed migration is logged and still ends the wait, because `finally` runs after `catch`.
  // Otherwise the screen would stay empty.
  useEffect(() => {
    migrateOfflineIdCardToLumeno()
      .catch((error: unknown) => consoleLog.error('The saved ID cards could not be moved:', error))
      .finally(() => setIsDone(true));
  }, []);
  return isDone && children;
}

export const IdCardLumenoApp = () => (
  <AfterMigration>
    <LumenoApp MicroApp={IdCardMicroApp} microAppType={MicroAppName.IDCARD} />
  </AfterMigration>
);

function SavedIdCards() {
  const { navigationHandler } = useTavrinContext();
  const context = useLumenoMicroApp({ microAppType: MicroAppName.IDCARD });
  // Only `navigate` is replaced, and the target it is given is ignored. The rest of the context
  // passes through.
  const signedOutContext = useMemo(
    () => ({
      ...context,
      navigationHandler: {
        ...context.navigationHandler,
        // There is only one way from here: through the login, to the ID card.
        navigate() {
          navigationHandler.linkTo({ action: AppUrl.LOGIN });
          eventBus.emit(NavigationEvent.SET_INITIAL_URL, { appUrl: AppUrl.IDCARD_LANDING });
        },
      },
    }),
    [context, navigationHandler],
  );
  return <SavedIdCardMicroApp context={signedOutContext} />;
}

/** Before login. */
export function SavedIdCardLumenoApp() {
  // This path bypasses LumenoApp, which has a boundary of its own, so it needs one here.
  const Boundary = useTavrinContext().businessContext.theme.errorBoundary.screen;
  return (
    <Boundary>
      <AfterMigration>
        <SavedIdCards />
      </AfterMigration>
    </Boundary>
  );
}

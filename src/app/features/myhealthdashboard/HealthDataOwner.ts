import { useEffect } from 'react';

import { consoleLog } from '@core/utils';
import { ValidicCore } from '@platform/vendors';

import { useTavrinContext } from '../../state';
import { getSecureStorage, SecureStorageNamespace } from '../../storage';

const OWNER = 'owner';

async function handOver(username: string): Promise<void> {
  const storage = getSecureStorage(SecureStorageNamespace.HealthData);
  if ((await storage.getSecureData(OWNER)) === username) return;
  if (await ValidicCore.getCurrentUser()) await ValidicCore.endSession();
  await storage.setSecureData(OWNER, username);
}

/**
 * The phone's health data goes on being sent after a sign-out, for the member who wanted that. It ends once somebody else
 * signs in, who may have no screen that would do so.
 */
export function HealthDataOwner(): null {
  const { username } = useTavrinContext().appState.memberContext;
  useEffect(() => {
    if (username)
      handOver(username).catch((error: unknown) => consoleLog.warn('The health data could not be handed over', error));
  }, [username]);
  return null;
}

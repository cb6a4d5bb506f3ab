import { DebugEvent, eventBus } from '@core/events';
import { Environment, isEnvironment } from '@core/models';
import { consoleLog } from '@core/utils';
import { settings } from '@platform/settings';

import { storage, StorageNamespace } from '../storage';

const STORAGE_KEY = 'environment';

export const defaultEnvironment = isEnvironment(settings.defaultEnvironment)
  ? settings.defaultEnvironment
  : Environment.SIT;

let inRunChoice: Environment | undefined;
let storedChoice: Promise<Environment | undefined> | undefined;

async function readStoredChoice(): Promise<Environment | undefined> {
  try {
    const stored = await storage(StorageNamespace.Environment).getString(STORAGE_KEY, '');
    return isEnvironment(stored) ? stored : undefined;
  } catch (error) {
    consoleLog.warn(error);
    return undefined;
  }
}

/** The environment chosen in this run, else the stored one, else the build's. The store is read once. */
export async function getInitialEnvironment(): Promise<Environment> {
  storedChoice ??= readStoredChoice();
  const stored = await storedChoice;
  return inRunChoice ?? stored ?? defaultEnvironment;
}

export function setSelectedEnvironment(environment: Environment): void {
  // A failed write only means that the next start uses the previous choice.
  storage(StorageNamespace.Environment)
    .setString(STORAGE_KEY, environment)
    .catch(() => undefined);
  inRunChoice = environment;
  eventBus.emit(DebugEvent.ENVIRONMENT_CHANGED, environment);
}

import { createContext } from 'react';

export enum AppStatus {
  LOADING = 'LOADING',
  READY = 'READY',
  ERROR = 'ERROR',
}

export interface AppInitValue {
  appStatus: AppStatus;
  /** Why start-up failed, while it has. */
  appUnavailableErrorContext?: { isOperatingSystemNotSupported?: boolean };
  appUpdateAvailable: boolean;
  /** Runs start-up again. */
  reloadApp: () => void;
  /** Takes the member to the app's store page. */
  updateApp: () => void;
}

export const AppInitContext = createContext<AppInitValue>({
  appStatus: AppStatus.LOADING,
  appUpdateAvailable: false,
  reloadApp: () => undefined,
  updateApp: () => undefined,
});

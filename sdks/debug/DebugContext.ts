import type { ComponentType } from 'react';

import type { SDKConfig } from '@core/host';
import type { Debug, Environment } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';

import type { DebugContent } from './content';
import type { DebugParamList, LogEntry } from './contract';
import type { DebugStyles } from './styles';

/** A flag without `enabled` has no override. */
export type FlagChanges = Record<string, { enabled?: boolean }>;

export interface DebugState {
  environment: Environment;
  featureFlagOverrides: FlagChanges;
  featureFlags: Record<string, { enabled: boolean }>;
  loggedIn: boolean;
  mockMode: boolean;
}

/** The menu holds nothing itself: every change goes to the host, and comes back in the state. */
interface FromHost {
  appUpdate: { isAvailable: boolean };
  changeEnvironment: (environment: Environment) => void;
  /** Where the Reset link leads. */
  defaultEnvironment: Environment;
  deleteLogs: () => void;
  /** Oldest first. */
  getPersistedLogs: () => LogEntry[];
  /** By the micro app's name. */
  microappVersions?: Record<string, string>;
  recordOrPlayMode: Debug.RecordPlayOptions | undefined;
  reloadApp: () => void;
  startAnalyticsDebuggingSession: (url: string) => Promise<void>;
  supportedEnvironments: readonly Environment[];
  updateFeatureFlagOverrides: (changes: FlagChanges) => void;
  updateMockMode: (mockMode: boolean) => void;
  /** The wellness area's gallery. The area runs only for a member. */
  wellnessDemo: ComponentType;
}

export interface DebugSDKConfig extends SDKConfig, FromHost {
  appState: DebugState;
}

export interface DebugContextValue extends SDKContext<DebugContent, DebugStyles, string, DebugState>, FromHost {}

export const {
  Provider: DebugContextProvider,
  useContext: useDebugContext,
  useContextOnly: useDebugContextOnly,
} = createSDKContext<DebugContextValue, DebugParamList>('Debug');

/*
 * Carries the app state, the business context, the content and the actions that change them down
 * to the screens. The provider supplies one value, and `useTavrinContext` is the checked way to
 * read it.
 */
import { createContext, use } from 'react';

import type { AppContent } from '@context/shared/content';
import type { NavigationHandler } from '@core/host';
import type { BusinessContextConfig, Environment } from '@core/models';

import type { BusinessContext } from '../business/BusinessContext';
import type { AppState, FeatureFlagOverrides } from './appState';

export interface TavrinContextValue {
  appState: AppState;
  businessContext: BusinessContext;
  content: AppContent;
  navigationHandler: NavigationHandler;
  /** Switches to the line of business, state and plan of another account. */
  setBusinessContext: (account: BusinessContextConfig) => void;

  // For the debug menu
  changeEnvironment: (environment: Environment) => void;
  /**
   * Adds to the overrides in force; an entry without `enabled` clears that feature's override.
   */
  updateFeatureFlagOverrides: (overrides: FeatureFlagOverrides) => void;
  updateMockMode: (mockMode: boolean) => void;
}

/**
 * Has no default value, so that a missing provider shows up as an error in the hook.
 */
export const TavrinContext = createContext<TavrinContextValue | undefined>(undefined);

export function useTavrinContext(): TavrinContextValue {
  const value = use(TavrinContext);
  if (!value) throw new Error('useTavrinContext must be used within a TavrinContext provider');
  return value;
}

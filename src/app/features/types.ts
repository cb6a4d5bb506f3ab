import type { ComponentType, ReactNode } from 'react';

import type { NavConfig } from '@core/host';
import type { MemberContext } from '@core/models';
import type { InterstitialScreenKeys } from '@core/navigation';

import type { ScreenNames } from '../navigation/ScreenNames';

type EnabledFeatures = ReadonlySet<string>;

/** A place where the host mounts a feature. A row under the name of a tab is that tab. */
export interface FeatureScreen {
  name: ScreenNames;
  /** The paths that lead here: a stack's nav config, or one path. A function chooses by flag. */
  navConfig?: NavConfig | string | ((enabledFeatures: EnabledFeatures) => NavConfig | string);
  /** Called when the screen is first opened, so the feature's code is not evaluated before. */
  getComponent: (enabledFeatures: EnabledFeatures) => ComponentType;
  /** A row that is not available is not registered: it has no tab, no menu entry and no link. */
  isAvailable?: (enabledFeatures: EnabledFeatures, memberContext?: MemberContext) => boolean;
}

export type GetProvider = () => ComponentType<{ children: ReactNode }>;

/** Outermost first. A context may read only the ones before it. */
export const SHARED_CONTEXT_ORDER = [
  'incentives',
  'profile',
  'benefits',
  'chatbot',
  'documents',
  'claims',
  'pharmacy',
  'messageCenter',
  'careTeam',
  'myHealthDashboard',
  'providerFinder',
  'care',
  'dashboard',
] as const;

export type SharedContexts = Partial<Record<(typeof SHARED_CONTEXT_ORDER)[number], GetProvider>>;

/** By the name under which a crash is logged. */
export type LoginTasks = Record<string, () => ComponentType>;

export interface Interstitial {
  key: InterstitialScreenKeys;
  /** A hook, called inside the shared contexts. It may turn true late; the step then stays until it is done. */
  useIsDue: () => boolean;
  /** Drawn under the frame's close button. It leaves through `onNextOrDismiss` of `InterstitialContext`. */
  getComponent: () => ComponentType;
}

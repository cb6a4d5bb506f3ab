/*
 * Wraps the children in the engagement context, built from the host's configuration. The host's
 * appState goes in twice, as the initial state and as the one to sync with.
 */
import type { ReactNode } from 'react';

import type { Theme } from '@core/host';
import { useSDKContext } from '@core/sdk';

import { EngagementFeatures } from './contract';
import { sdkLook } from './core/look';
import { EngagementContextProvider, type EngagementSDKConfig } from './EngagementContext';

// The area's texts follow its state holder, which the Programs tab reads too.
const noContent = { EN: {}, ES: {} };

/**
 * Stands outside the component, like noContent, so that each render passes the same reference.
 */
const stylesOf = ({ colorScheme }: Theme) => sdkLook(colorScheme.secondary).styles;

export function EngagementSDKComponent({ config, children }: { config: EngagementSDKConfig; children?: ReactNode }) {
  const value = useSDKContext(config, {
    content: noContent,
    featureNames: EngagementFeatures,
    initialState: config.appState,
    styles: stylesOf,
    syncState: config.appState,
  });
  return <EngagementContextProvider value={value}>{children}</EngagementContextProvider>;
}

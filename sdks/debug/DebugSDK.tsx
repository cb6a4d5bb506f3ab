/*
 * Turns the host's config into the debug context and shows the menu's own navigator under it,
 * unless children are given to take its place.
 */
import type { ReactNode } from 'react';

import { useSDKContext } from '@core/sdk';

import { defaultContent } from './content';
import { DebugContextProvider, type DebugSDKConfig } from './DebugContext';
import { DebugNavigator } from './DebugNavigator';
import { defaultStyles } from './styles';

const DebugFeatures = {};

export function DebugSDK({ children, config }: { children?: ReactNode; config: DebugSDKConfig }) {
  // The host's state is both the start value and the one to follow.
  const value = useSDKContext(config, {
    content: defaultContent,
    featureNames: DebugFeatures,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  return <DebugContextProvider value={value}>{children ?? <DebugNavigator />}</DebugContextProvider>;
}

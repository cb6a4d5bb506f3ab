import { type ComponentType, createElement, memo } from 'react';

import type { FeatureScreen } from '../features/types';
import { SDKErrorBoundary, sdkNameOf } from '../shell/errors/SDKErrorBoundary';
import { useTavrinContext } from '../state';

/** Draws a row of a host table. A crash inside it leaves the rest of the app standing. */
export function FeatureHost({ row }: { row: FeatureScreen }) {
  return <Feature component={row.getComponent(useTavrinContext().businessContext.enabledFeatures)} />;
}

// Memoised, or a feature would render anew with its tab's focus and with every change of the app state.
const Feature = memo(function Feature({ component }: { component: ComponentType }) {
  return <SDKErrorBoundary name={sdkNameOf(component)}>{createElement(component)}</SDKErrorBoundary>;
});

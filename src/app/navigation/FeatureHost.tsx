import { createElement, memo } from 'react';

import type { FeatureScreen } from '../features/types';
import { SDKErrorBoundary, sdkNameOf } from '../shell/errors/SDKErrorBoundary';
import { useTavrinContext } from '../state';

/** Draws a row of a host table. A crash inside it leaves the rest of the app standing. */
// Memoised, or a feature would render anew each time its tab gains or loses the focus.
export const FeatureHost = memo(function FeatureHost({ row }: { row: FeatureScreen }) {
  const component = row.getComponent(useTavrinContext().businessContext.enabledFeatures);
  return <SDKErrorBoundary name={sdkNameOf(component)}>{createElement(component)}</SDKErrorBoundary>;
});

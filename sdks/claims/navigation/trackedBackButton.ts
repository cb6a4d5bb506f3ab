import { withAnalyticsOnPress } from '@core/hooks';
import type { Theme } from '@core/host';

/** Header options whose back button tracks `tag` before it goes back. */
export function trackedBackButton(theme: Theme, tag: string) {
  return { headerLeft: withAnalyticsOnPress(theme.headers.internal().headerLeft, tag) };
}

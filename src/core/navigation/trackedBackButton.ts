import { withAnalyticsOnPress } from '../hooks/withAnalyticsOnPress';
import type { Theme } from '../host/theme';

/** Header options whose back button tracks `tag` before it goes back. */
export function trackedBackButton(theme: Theme, tag: string) {
  return { headerLeft: withAnalyticsOnPress(theme.headers.internal().headerLeft, tag) };
}

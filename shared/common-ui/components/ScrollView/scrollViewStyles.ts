/*
 * Sets the scroll view's layout: flexGrow on the content container lets short content fill the
 * whole height, while longer content still scrolls.
 */
import type { ViewStyle } from 'react-native';

import { scaled, spacing } from '../../theming/metrics';

export const makeScrollViewStyles = (): { scrollView: { container: ViewStyle; contentContainer: ViewStyle } } => ({
  scrollView: {
    container: { flexGrow: 1, flexShrink: 1 },
    contentContainer: {
      flexGrow: 1,
      paddingBottom: spacing.u20,
      paddingHorizontal: spacing.u20,
      paddingTop: scaled(27),
    },
  },
});

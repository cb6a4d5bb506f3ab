import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const tundrelProceduresStyles = ({ colorScheme, layout, scale }: Theme) => ({
  tundrelProcedures: {
    viewMoreButton: { container: { marginBottom: 30 * scale } },
    ...StyleSheet.create({
      container: { padding: layout.paddingHorizontal },
      description: { marginBottom: 20 * scale },
    }),
  },
  tundrelProceduresCard: StyleSheet.create({
    bottomContainer: { alignItems: 'flex-end', flexDirection: 'row', justifyContent: 'space-between' },
    compareLink: { flexShrink: 1, marginBottom: 0 },
    container: { marginBottom: 20 * scale },
    estimatedBill: { textTransform: 'uppercase' },
    feedbackButton: {
      alignItems: 'center',
      height: MIN_TOUCH_TARGET,
      justifyContent: 'center',
      width: MIN_TOUCH_TARGET,
    },
    feedbackIcon: { color: colorScheme.midDarkGray, height: 18 * scale, width: 18 * scale },
    image: { height: 150 * scale, width: '100%' },
    mainContent: { rowGap: 8 * scale },
  }),
});

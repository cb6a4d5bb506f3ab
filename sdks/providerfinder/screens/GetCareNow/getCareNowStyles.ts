import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const getCareNowStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    averageLabel: { flexShrink: 1 },
    averageWaitContainer: { alignItems: 'center', flexDirection: 'row', marginBottom: 6 * scale },
    container: { paddingTop: 20 * scale },
    costLabel: { flexShrink: 1 },
    description: { marginBottom: 15 * scale },
    goodChoiceContainer: { marginVertical: 10 * scale },
    separator: {
      backgroundColor: colorScheme.darkGray,
      height: 50 * scale,
      marginHorizontal: 20 * scale,
      width: scale,
    },
    stacked: { alignItems: 'flex-start', flexDirection: 'column', rowGap: 6 * scale },
    textColor: { color: colorScheme.primary },
  }),
  link: { container: { marginBottom: 0 }, iconEnd: { icon: { color: colorScheme.primary } } },
});

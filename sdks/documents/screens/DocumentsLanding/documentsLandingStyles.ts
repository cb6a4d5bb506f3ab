import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const documentsLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    subtitle: { alignItems: 'center', columnGap: 8 * scale, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 * scale },
    description: { color: colorScheme.darkGray, flexShrink: 1 },
  });

/*
 * Builds the styles for the details page and its network columns; gaps grow with the theme's
 * scale, while the 45% width doesn't.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const benefitDetailsStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: { rowGap: 24 * scale },
    network: { minWidth: '45%', rowGap: 4 * scale },
    networks: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 * scale },
    tagContainer: { alignItems: 'flex-start' },
    title: { marginBottom: 0 },
  });

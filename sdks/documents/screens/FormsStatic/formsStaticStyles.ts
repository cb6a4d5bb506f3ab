import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const formsStaticStyles = ({ scale }: Theme) =>
  StyleSheet.create({ documentsContainer: { marginBottom: 8 * scale, rowGap: 8 * scale } });

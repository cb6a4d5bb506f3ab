import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const addFamilyMemberStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    message: { marginBottom: 20 * scale },
    tooltipBody: { gap: 16 * scale, paddingBottom: 10 * scale },
  });

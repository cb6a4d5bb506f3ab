import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const incentivesPlanSelectionStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    header: { marginBottom: 20 * scale },
    buttons: { marginTop: 'auto' },
    cancel: { alignSelf: 'center' },
  });

import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const accountRecoveryStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    main: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', paddingVertical: 24 * scale },
    logo: { height: 123 * scale, marginBottom: 37 * scale, width: 135 * scale },
    header: { textAlign: 'center' },
    loading: { alignItems: 'center', backgroundColor: colorScheme.white, flex: 1, justifyContent: 'center' },
  });

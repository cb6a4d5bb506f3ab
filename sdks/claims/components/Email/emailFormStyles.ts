import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const emailFormStyles = ({ colorScheme, scale }: Theme) => ({
  cancelLink: { container: { alignSelf: 'center' } } as const,
  emailField: { container: { marginBottom: 10 * scale } },
  ...StyleSheet.create({
    container: { flex: 1 },
    subHeader: { marginBottom: 20 * scale },
    instructions: { color: colorScheme.darkGray },
    buttonContainer: { flex: 1, justifyContent: 'flex-end', marginTop: 24 * scale },
  }),
});

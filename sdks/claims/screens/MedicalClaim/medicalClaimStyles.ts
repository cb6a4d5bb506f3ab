import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const medicalClaimStyles = ({ colorScheme, scale }: Theme) => ({
  futureDateAlert: {
    container: { marginBottom: 20 * scale },
    error: { colorBar: { backgroundColor: colorScheme.pending }, icon: { color: colorScheme.pending } },
  },
  ...StyleSheet.create({
    claimLineContainer: {
      borderTopColor: colorScheme.gray,
      borderTopWidth: 5 * scale,
      marginHorizontal: -20 * scale,
      paddingHorizontal: 20 * scale,
      paddingTop: 14 * scale,
    },
    choiceAlert: { marginVertical: 8 * scale },
    inlineAlert: { marginBottom: 20 * scale },
    patientName: { marginTop: 8 * scale },
    row: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    rowText: { flexBasis: '60%', flexGrow: 1 },
  }),
});

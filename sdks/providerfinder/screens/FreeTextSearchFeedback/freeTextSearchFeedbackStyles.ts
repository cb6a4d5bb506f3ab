import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export function freeTextSearchFeedbackStyles({ colorScheme, scale }: Theme) {
  const band = {
    backgroundColor: colorScheme.lightGray,
    borderBottomColor: colorScheme.gray,
    borderBottomWidth: 1,
    borderTopColor: colorScheme.gray,
    borderTopWidth: 1,
    paddingHorizontal: 15 * scale,
    paddingVertical: 10 * scale,
  };
  return {
    feedbackTextInput: StyleSheet.create({
      input: { borderBottomWidth: 0, minHeight: 130 * scale, textAlignVertical: 'top' },
      text: { color: colorScheme.darkerGray, marginTop: 4 * scale, textAlign: 'right' },
    }),
    freeTextSearchFeedback: {
      grayField: { labelContainer: band },
      whiteField: { labelContainer: { paddingVertical: 10 * scale } },
      ...StyleSheet.create({
        header: { fontWeight: 'bold' },
        headerContainer: { ...band, marginBottom: 5 * scale, width: '100%' },
        textSmall: { fontSize: 12 * scale },
      }),
    },
  };
}

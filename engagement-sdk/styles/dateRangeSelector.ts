/*
 * Builds the date range selector's sheet for a dark or a light ground; both variants have the same
 * entries.
 */
import { StyleSheet } from 'react-native';

import type { SdkColors } from './colors';

/**
 * The palette reaches only the enabled caret, and only when dark is false. The label's minimum
 * width keeps the carets still while shorter dates change.
 */
export function defaultDateRangeSelectorModeStyles({ dateRangeSelectorMode }: SdkColors, dark: boolean) {
  const caret = { fontSize: 24, fontWeight: 'bold' } as const;
  return StyleSheet.create({
    container: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 10 },
    dateLabel: { color: dark ? 'white' : 'black', minWidth: 200, textAlign: 'center' },
    disabledCaret: { ...caret, color: dark ? '#999999' : '#666666' },
    enabledCaret: { ...caret, color: dark ? 'white' : dateRangeSelectorMode.enabledCaret.color },
    text: { color: 'blue' },
  });
}

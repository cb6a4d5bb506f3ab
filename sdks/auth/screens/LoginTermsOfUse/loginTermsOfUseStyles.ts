/*
 * Builds the styles of the terms of use page from the host's theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The content grows to at least the height of the scroll view, which lets the automatic top margin
 * push the buttons to the bottom. The agreement wraps, so a long link moves under its text and
 * leaves the toggle in place.
 */
export const loginTermsOfUseStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    content: { flexGrow: 1 },
    illustration: { alignSelf: 'center', height: 132 * scale, marginVertical: 24 * scale, width: 132 * scale },
    centered: { textAlign: 'center' },
    row: {
      alignItems: 'center',
      backgroundColor: colorScheme.lighterGray,
      borderRadius: 16 * scale,
      flexDirection: 'row',
      gap: 12 * scale,
      justifyContent: 'space-between',
      marginVertical: 28 * scale,
      paddingHorizontal: 16 * scale,
      paddingVertical: 10 * scale,
    },
    agreement: { alignItems: 'center', columnGap: 4 * scale, flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap' },
    buttons: { marginTop: 'auto' },
  });

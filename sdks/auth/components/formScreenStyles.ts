/*
 * Makes the frame styles of a form screen. `flexGrow` on the content and the footer's automatic
 * top margin work together: on a short screen they push the footer to the bottom.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const formScreenStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    content: { flexGrow: 1 },
    subheader: { lineHeight: 22 * scale, marginBottom: 25 * scale },
    footer: { marginTop: 'auto', paddingTop: 24 * scale },
    link: { paddingVertical: 8 * scale },
    centered: { alignSelf: 'center' },
  });

import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const viewAttachmentStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1, padding: layout.paddingHorizontal, rowGap: 12 * scale },
    filenameLabel: { color: colorScheme.utility1 },
    frame: { borderColor: colorScheme.gray, borderWidth: 2, flex: 1 },
    zoomButtonsContainer: {
      bottom: 50 * scale,
      position: 'absolute',
      right: layout.paddingHorizontal + 10 * scale,
      rowGap: 10 * scale,
    },
    zoomIcon: { color: colorScheme.white, height: 26 * scale, width: 26 * scale },
  });

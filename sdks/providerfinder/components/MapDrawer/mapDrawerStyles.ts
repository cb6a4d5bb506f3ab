import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

const CORNER_RADIUS = 10;

export const mapDrawerStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    drawer: {
      backgroundColor: colorScheme.white,
      borderTopLeftRadius: CORNER_RADIUS * scale,
      borderTopRightRadius: CORNER_RADIUS * scale,
      paddingBottom: 100 * scale,
      paddingHorizontal: layout.paddingHorizontal,
    },
    /** Rises with the drawer and takes the header's place. */
    follow: {
      backgroundColor: colorScheme.white,
      height: '100%',
      left: 0,
      position: 'absolute',
      right: 0,
      top: '100%',
    },
    header: { overflow: 'hidden' },
    /** The frame around the header shrinks with it, or it would take the presses below. */
    headerGone: { height: 0 },
    map: { left: 0, position: 'absolute', right: 0 },
    mapButtonsContainer: {
      bottom: (CORNER_RADIUS + 20) * scale,
      // A button alone stands on the right.
      flexDirection: 'row-reverse',
      justifyContent: 'space-between',
      left: layout.paddingHorizontal,
      pointerEvents: 'box-none',
      position: 'absolute',
      right: layout.paddingHorizontal,
    },
    notch: {
      alignSelf: 'center',
      backgroundColor: colorScheme.gray,
      borderRadius: 4 * scale,
      height: 5 * scale,
      marginBottom: 25 * scale,
      marginTop: 10 * scale,
      width: 75 * scale,
    },
  });

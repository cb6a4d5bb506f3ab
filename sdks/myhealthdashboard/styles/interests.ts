/*
 * Lays out the health interests as cards, three to a row, with sizes worked out from the window's
 * width and the theme.
 */
import { Dimensions, StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const healthInterestsStyles = ({ colorScheme, layout, scale }: Theme) => {
  const gap = 11 * scale;
  // Takes off the screen's side padding and the two gaps between three cards. A window of 390, a
  // padding of 20 and a scale of 1 give (390 - 40 - 22) / 3, so 109. Rounding up to 110 would make
  // the row 363 wide in a container of 361, and the third card would wrap.
  const cardWidth = Math.floor((Dimensions.get('window').width - 2 * layout.paddingHorizontal - 2 * gap) / 3);
  const icon = { height: 28 * scale, width: 28 * scale };
  return {
    ...StyleSheet.create({
      container: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -gap / 2 },
      icon: { ...icon, color: colorScheme.secondary },
      iconContainer: { ...icon, marginBottom: 10 * scale, marginTop: 15 * scale },
      iconSelected: { color: colorScheme.white },
      label: { textAlign: 'center' },
      labelContainer: { justifyContent: 'center', minHeight: 28 * scale, paddingHorizontal: 5 * scale },
    }),
    card: {
      container: {
        alignItems: 'center',
        justifyContent: 'flex-start',
        marginBottom: 14 * scale,
        marginHorizontal: gap / 2,
        minHeight: 115 * scale,
        padding: 0,
        width: cardWidth,
      },
    } as const,
  };
};

export const updateInterestsDrawerStyles = () => StyleSheet.create({ container: {} });

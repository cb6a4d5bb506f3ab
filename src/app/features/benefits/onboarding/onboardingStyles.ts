/*
 * Builds the styles that the onboarding components share, from the theme and the system's font
 * scale.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import type { Theme } from '@core/host';

import { useTavrinContext } from '../../../state';

/**
 * The font scale enters the row's two widths alone. At both scales 1 they ask for 100 and 130 plus
 * a gap of 5, so a row 300 wide holds both and splits the spare 65 one to two. At font scale 2
 * they ask for 465, and the body wraps below the title.
 */
const onboardingStyles = ({ colorScheme, scale }: Theme, fontScale: number) =>
  StyleSheet.create({
    block: { rowGap: 8 * scale },
    container: { rowGap: 20 * scale },
    costDetailContainer: {
      borderTopColor: colorScheme.gray,
      borderTopWidth: 1,
      paddingBottom: 4 * scale,
      paddingTop: 12 * scale,
      rowGap: 4 * scale,
    },
    costItemContainer: {
      alignItems: 'center',
      columnGap: 8 * scale,
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
    costTitle: { textTransform: 'uppercase' },
    costValue: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', justifyContent: 'flex-end' },
    heading: { color: colorScheme.secondary },
    row: {
      alignItems: 'center',
      columnGap: 5 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginVertical: 5 * scale,
    },
    rowBody: { flexBasis: 130 * scale * fontScale, flexGrow: 2, flexShrink: 1 },
    rowTitle: { flexBasis: 100 * scale * fontScale, flexGrow: 1 },
  });

export function useOnboardingStyles() {
  const { theme } = useTavrinContext().businessContext;
  const { fontScale } = useWindowDimensions();
  // The sheet is built again when the theme or the font scale changes.
  return useMemo(() => onboardingStyles(theme, fontScale), [fontScale, theme]);
}

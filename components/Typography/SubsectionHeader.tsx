/*
 * Draws an `H6` inside a coloured bar. One sheet serves both: `container` styles the bar, and the
 * whole sheet goes to `H6` as overrides, from which it takes the `h6` entry.
 */
import { View, type TextProps } from 'react-native';

import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { H6 } from './Typography';

const selectSheet = ({ header }: StyleTree) => header.subsection;

interface SubsectionHeaderProps extends TextProps {
  styleOverrides?: Overrides<ReturnType<typeof selectSheet>>;
}

/** The bar above a section. */
export function SubsectionHeader({ styleOverrides, ...props }: SubsectionHeaderProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // The font limit follows the spread, so a caller cannot change it.
  return (
    <View style={styles.container}>
      <H6 {...props} maxFontSizeMultiplier={2} styleOverrides={styles} />
    </View>
  );
}

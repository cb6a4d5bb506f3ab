/*
 * Draws a separator as an empty view whose look, line and spacing included, comes from the
 * `horizontalRule` styles.
 */
import { View } from 'react-native';

import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';

const selectSheet = (tree: StyleTree) => tree.horizontalRule;

export function HorizontalRule({ styleOverrides }: { styleOverrides?: Overrides<StyleTree['horizontalRule']> }) {
  return <View style={useStyles(selectSheet, styleOverrides).horizontalRule} />;
}

/*
 * Renders one row of a table: a label cell, then a cell for each entry of `values` in array order.
 * An empty array leaves just the label.
 */
import { View } from 'react-native';

import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';

interface DataBlockProps {
  label: string;
  styleOverrides?: Overrides<StyleTree['dataBlock']>;
  /**
   * Equal entries may stand side by side, since cells are keyed by index and not by text.
   */
  values: string[];
}

const selectSheet = (tree: StyleTree) => tree.dataBlock;

export function DataBlock({ label, styleOverrides, values }: DataBlockProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  return (
    <View style={styles.container}>
      <KitText accessibilityLabel={label} accessibilityRole="text" look={styles.label} testID={label}>
        {label}
      </KitText>
      {values.map((value, index) => (
        <KitText key={index} look={styles.value}>
          {value}
        </KitText>
      ))}
    </View>
  );
}

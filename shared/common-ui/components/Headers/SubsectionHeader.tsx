/*
 * Renders a row with a heading and an optional accessory after it. The `compact` and `fullWidth`
 * layers restyle the row, and the surrounding scroll view, if there is one, decides how far it
 * reaches sideways.
 */
import { View } from 'react-native';

import { renderAccessory, type Accessory } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { negate, useScrollContext } from '../ScrollView/ScrollContext';
import { Text } from '../Text/Text';
import { subsectionHeaderVariants } from './headerStyles';

export interface SubsectionHeaderProps {
  accessoryEnd?: Accessory;
  compact?: boolean;
  /** Inside a scroll view the header runs from edge to edge unless this is false. */
  fullWidth?: boolean;
  styles?: StyleOverrides<'subsectionHeader'>;
  testID?: string;
  title: string;
}

export function SubsectionHeader({
  accessoryEnd,
  compact,
  fullWidth,
  styles: overrides,
  testID,
  title,
}: SubsectionHeaderProps) {
  const styles = applyLayers(useStyles('subsectionHeader', overrides), {
    params: { compact, fullWidth },
    variants: subsectionHeaderVariants,
  });
  // Undefined outside a scroll view, where only the `fullWidth` layer can widen the row. Inside
  // one, the negated padding comes later in the style array and so replaces that layer's margin,
  // which fits just one padding size.
  const padding = useScrollContext()?.paddingHorizontal;

  return (
    <View
      style={[styles.container, fullWidth !== false && padding !== undefined && { marginHorizontal: negate(padding) }]}
    >
      <Text preset={styles.headerTextPreset} role="heading" styles={styles.headerText} testID={testID}>
        {title}
      </Text>
      {renderAccessory(accessoryEnd, styles.accessoryIcon)}
    </View>
  );
}

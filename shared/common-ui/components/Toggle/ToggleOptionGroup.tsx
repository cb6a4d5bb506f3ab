/*
 * Lists labelled switches under an optional heading. The values stay with the parent, which learns
 * from each change the new value and the position of the item in `items`.
 */
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { ToggleOption } from './ToggleOption';

interface ToggleOptionGroupProps {
  headerText?: string;
  items: readonly { disabled?: boolean; label: string; value: boolean }[];
  onValueChange?: (value: boolean, index: number) => void;
  styles?: StyleOverrides<'toggleOptionGroup'>;
}

export function ToggleOptionGroup({ headerText, items, onValueChange, styles: overrides }: ToggleOptionGroupProps) {
  const styles = useStyles('toggleOptionGroup', overrides);
  // The return has to come after `useStyles`, as hooks must run in the same order on each render,
  // also when the list turns empty.
  if (items.length === 0) return null;

  // A heading of spaces alone is left out. The items are keyed by position, which is also how the
  // parent tells them apart.
  return (
    <View style={styles.container}>
      {headerText?.trim() ? (
        <Text h5 role="heading" styles={styles.groupLabel}>
          {headerText}
        </Text>
      ) : null}
      {items.map(({ disabled, label, value }, index) => (
        <ToggleOption
          disabled={disabled}
          key={index}
          label={label}
          onValueChange={(next) => onValueChange?.(next, index)}
          styles={styles.toggleOption}
          value={value}
        />
      ))}
    </View>
  );
}

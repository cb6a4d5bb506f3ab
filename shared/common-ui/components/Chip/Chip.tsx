/*
 * Draws two kinds of pill from the shared 'chip' sheet: a filter whose text is inert beside its
 * own delete button, and a pill that is one button throughout. Each takes the caller's overrides
 * through the components context, then hands the resolved parts to the views. The first also reads
 * its icon component from the sheet and the delete button's spoken name from the context's
 * content.
 */
import { View } from 'react-native';

import { useComponentContext, useStyles } from '../../theming/ComponentsContext';
import { applyStyles } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { fendraColors } from '../../theming/palette';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import type { ChipSheet } from './chipStyles';

interface ChipBaseProps {
  accessibilityLabel?: string;
  label: string;
  testID?: string;
}

export interface ChipProps extends ChipBaseProps {
  onIconPress?: () => void;
  styles?: StyleOverrides<'chip'>;
}

/** An applied filter, with its delete button. */
export function Chip({ accessibilityLabel, label, onIconPress, styles: overrides, testID }: ChipProps) {
  const { styles, content } = useComponentContext('chip', overrides);

  return (
    <View aria-label={accessibilityLabel ?? label} role="group" style={styles.container} testID={testID}>
      <Text bodySmall styles={styles.label}>
        {label}
      </Text>
      <Touchable
        accessibilityHint={label}
        aria-label={content.deleteAccessibilityLabel}
        onPress={onIconPress}
        style={styles.deleteButton}
      >
        <View style={styles.iconContainer}>
          <styles.DeleteIcon fill={fendraColors.WHITE} style={styles.icon} />
        </View>
      </Touchable>
    </View>
  );
}

export interface ChipButtonProps extends ChipBaseProps {
  onPress?: () => void;
  /**
   * Just the button layer, not a whole chip override, so a caller cannot reach the base parts from
   * here.
   */
  styles?: ChipSheet['chipButton'];
}

export function ChipButton({ accessibilityLabel, label, onPress, styles: overrides, testID }: ChipButtonProps) {
  // The overrides are nested under chipButton because the lookup expects the shape of the full
  // sheet; without any, `&&` passes undefined on.
  const sheet = useStyles('chip', overrides && { chipButton: overrides });
  // The layer holds only the parts that differ, so touchTarget still comes from the base sheet.
  const styles = applyStyles(sheet, sheet.chipButton);

  return (
    <Touchable aria-label={accessibilityLabel} onPress={onPress} style={styles.touchTarget} testID={testID}>
      <View style={styles.container}>
        <Text bodySmall styles={styles.label}>
          {label}
        </Text>
      </View>
    </Touchable>
  );
}

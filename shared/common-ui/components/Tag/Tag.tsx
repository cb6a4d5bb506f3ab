/*
 * Draws a short label on a rounded background. A named `color` picks the background and, where the
 * theme has one, a matching text color; without it the colors of the sheet stay.
 */
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import type { TagColor } from './tagStyles';

export interface TagProps {
  accessibilityLabel?: string;
  color?: TagColor;
  label: string;
  numberOfLines?: number;
  styles?: StyleOverrides<'tag'>;
  testID?: string;
}

export function Tag({ accessibilityLabel, color, label, numberOfLines = 1, styles: overrides, testID }: TagProps) {
  const styles = useStyles('tag', overrides);
  const backgroundColor = color && styles.colors[color];
  // Not every color has a text color of its own. If it is undefined, the label keeps the one from
  // `styles.label`.
  const textColor = color && styles.textColors[color];

  return (
    <View style={[styles.container, backgroundColor ? { backgroundColor } : undefined]} testID={testID}>
      <Text
        caption
        aria-label={accessibilityLabel}
        numberOfLines={numberOfLines}
        style={textColor ? { color: textColor } : undefined}
        styles={styles.label}
      >
        {label}
      </Text>
    </View>
  );
}

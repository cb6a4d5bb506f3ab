/*
 * Stacks a field and its helper line, and turns that line into a politely announced alert when
 * `error` is set. The field refers to the line by `helperTextId`, so the same id has to reach
 * both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useComponentsTheme } from '../../theme';
import { Text } from '../Text/Text';

interface FieldFrameProps {
  children: ReactNode;
  error?: boolean;
  /**
   * With an empty string no line is drawn, so the field must not refer to its id then.
   */
  helperText?: string;
  /**
   * Replaces what is spoken. Without it an error is read with `Error: ` in front, and a hint as it
   * is written.
   */
  helperTextAccessibilityLabel?: string;
  helperTextId?: string;
  testID?: string;
}

/** A field with the hint or the error below it. */
export function FieldFrame({
  children,
  error = false,
  helperText,
  helperTextAccessibilityLabel,
  helperTextId,
  testID,
}: FieldFrameProps) {
  const { dimensions } = useComponentsTheme();
  return (
    <View>
      {children}
      {helperText ? (
        <Text
          aria-label={helperTextAccessibilityLabel ?? (error ? `Error: ${helperText}` : undefined)}
          aria-live={error ? 'polite' : undefined}
          color={error ? 'Schemes/Error' : 'Schemes/On Surface Variant'}
          id={helperTextId}
          role={error ? 'alert' : undefined}
          style={[styles.helper, { paddingHorizontal: dimensions['Spacings/2'] }]}
          testID={testID && `${testID}-helper-text`}
          variant="bodySmall"
        >
          {helperText}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ helper: { paddingTop: 4 } });

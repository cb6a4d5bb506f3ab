import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Theme } from '@core/host';

import { useThemeStyles } from '../../hooks/useThemeStyles';
import { Text } from '../Text/Text';

interface DetailRowProps {
  /** A text, or a control such as a tooltip. */
  label: string | ReactElement;
  /** Sets the value as a heading. */
  prominent?: boolean;
  /** The label's. */
  testID?: string;
  /** Without one the row is left out. */
  value: string | undefined;
  /** By default `testID` followed by ".value". */
  valueTestID?: string;
}

const detailRowStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      columnGap: 16 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    label: { color: colorScheme.darkGray, flexShrink: 1 },
    value: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  });

/** A label and its value at the two ends of a line, read out as one. */
export function DetailRow({ label, prominent, testID, value, valueTestID }: DetailRowProps) {
  const styles = useThemeStyles(detailRowStyles);
  if (!value) return null;

  const isPlain = typeof label === 'string';
  return (
    <View accessible={isPlain} style={styles.container}>
      {isPlain ? (
        <Text bodySmall style={styles.label} testID={testID}>
          {label}
        </Text>
      ) : (
        label
      )}
      <Text
        preset={prominent ? 'h3' : 'bodySmall'}
        style={styles.value}
        testID={valueTestID ?? (testID && `${testID}.value`)}
      >
        {value}
      </Text>
    </View>
  );
}

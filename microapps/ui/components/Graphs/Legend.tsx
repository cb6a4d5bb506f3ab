/*
 * Lists labels with their amounts, each behind a colored dot. The colors come from the same
 * `donutGraph` tokens that the graph uses, and the layout switches between a stacked form on
 * mobile and a side-by-side form elsewhere. Color goes by position, so the order of the entries
 * carries meaning.
 */
import { useIsMobile } from '@microapps/runtime/device';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useComponentsTheme } from '../../theme';
import { Text } from '../Text/Text';

export interface LegendProps {
  /** The amounts are shown as they are given. */
  labels: readonly { amount: string; label: string }[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What the colors of a donut graph stand for. */
export function Legend({ labels, style, testID = 'legend' }: LegendProps) {
  // No overrides are passed here, so tokens overridden on a particular graph don't reach its
  // legend.
  const { borderRadius, dimensions, tokens } = useComponentsTheme('donutGraph');
  const isMobile = useIsMobile();
  // One spacing serves as the gap, as the dot's width and height and, on mobile, as its top
  // margin. There the row aligns to the top, and the margin lowers the dot towards the first line
  // of text.
  const side = dimensions['Spacings/1'];
  return (
    <View style={[styles.legend, { gap: side }, !isMobile && styles.free, style]} testID={testID}>
      {labels.map(({ amount, label }, index) => (
        <View
          key={`${label}-${amount}`}
          style={[styles.row, { gap: side }, isMobile ? styles.top : styles.free]}
          testID={`${testID}-label-row-${label}`}
        >
          <View
            style={[
              styles.dot,
              {
                backgroundColor: index === 0 ? tokens.labelIndicatorColor : tokens.labelIndicatorColorSecondary,
                borderRadius: borderRadius['Corner/Small'],
                height: side,
                marginTop: isMobile ? side : 0,
                width: side,
              },
            ]}
            testID={`${testID}-indicator-${label}`}
          />
          <View style={isMobile ? styles.shrinking : [styles.pair, { gap: dimensions['Spacings/2'] }]}>
            <Text color="Schemes/On Background" style={styles.shrinking} testID={`${testID}-label-text-${label}`}>
              {label}
            </Text>
            <Text
              color="Schemes/On Background"
              style={isMobile ? undefined : styles.amount}
              testID={`${testID}-amount-text-${label}`}
              variant="bodyMediumEmphasis"
            >
              {amount}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The amount never shrinks, so in a narrow row the label gives way and wraps. The caller's `style`
 * comes last on the legend and can lift its maximum width.
 */
const styles = StyleSheet.create({
  amount: { flexShrink: 0, textAlign: 'right' },
  dot: { flexShrink: 0 },
  free: { flexGrow: 1 },
  legend: { justifyContent: 'center', maxWidth: 238 },
  pair: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  row: { alignItems: 'center', flexDirection: 'row', maxWidth: 282 },
  shrinking: { flexShrink: 1 },
  top: { alignItems: 'flex-start' },
});

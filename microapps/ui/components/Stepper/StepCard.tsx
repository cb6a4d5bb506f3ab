/*
 * Draws a step as an icon, the line that leads on to the next step, and the texts that go with it.
 * The status picks the icon and the colors, while the position decides whether a line follows.
 * Horizontally the icon and line run above the texts; vertically they run beside them. Status and
 * position arrive already resolved, so nothing is worked out from the neighboring steps here.
 */
import { StyleSheet, View } from 'react-native';

import { useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { ResolvedStep } from './stepStates';

export type StepperOrientation = 'horizontal' | 'vertical';

/**
 * Used when the step brings no icon of its own. A step's own icon replaces both name and color,
 * but the line keeps the color of the status.
 */
const icons = { completed: 'check-circle', current: 'circle-slice-8', unattended: 'circle-outline' };
const NODE_SIZE = 24;

/** One step: a node on the line through all of them, and its words. */
export function StepCard({
  children,
  icon,
  orientation,
  position,
  status,
  subtitle,
  testID,
  title,
}: ResolvedStep & { orientation: StepperOrientation; testID?: string }) {
  const { colors, tokens } = useComponentsTheme('stepper');
  // The horizontal form has its own set of tokens. It is read in the vertical form too, because a
  // hook may not be called conditionally.
  const horizontal = useComponentsTheme('stepperHorizontal').tokens;
  const isHorizontal = orientation === 'horizontal';

  const pending = colors['Schemes/Outline'];
  // Both orientations share the outline color for a step that is not reached yet; the other two
  // states have a color per orientation.
  const nodeColor = {
    completed: isHorizontal ? horizontal.nodeCompletedBackgroundColor : tokens.completedIconColor,
    current: isHorizontal ? horizontal.nodeCurrentBackgroundColor : tokens.currentIconColor,
    unattended: pending,
  }[status];
  // The line belongs to the way after the step. That is why the current step has the color of an
  // unattended line: with steps completed, current and unattended, just the first line is drawn as
  // completed.
  const lineColor = {
    completed: isHorizontal ? horizontal.completedStepLineColor : tokens.completedLineColor,
    current: isHorizontal ? horizontal.unattendedStepLineColor : tokens.unattendedLineColor,
    unattended: isHorizontal ? horizontal.unattendedStepLineColor : tokens.unattendedLineColor,
  }[status];
  // False for the last step, which has nothing to lead to. The vertical layout uses the same value
  // to leave out the space below the last step's texts.
  const line = position !== 'last' && (
    <View style={[isHorizontal ? styles.horizontalLine : styles.verticalLine, { backgroundColor: lineColor }]} />
  );

  return (
    <View
      aria-current={status === 'current' ? 'step' : undefined}
      role="listitem"
      style={isHorizontal ? styles.column : styles.row}
      testID={testID}
    >
      <View style={isHorizontal ? styles.horizontalRail : styles.verticalRail}>
        <Icon color={icon?.color ?? nodeColor} name={icon?.name ?? icons[status]} size={NODE_SIZE} />
        {line}
      </View>
      <View style={isHorizontal ? styles.horizontalText : [styles.verticalText, line && styles.spaced]}>
        <Text emphasis={status === 'current'} variant="bodyMedium">
          {title}
        </Text>
        {subtitle ? (
          <Text color="Schemes/On Surface Variant" variant="bodySmall">
            {subtitle}
          </Text>
        ) : null}
        {typeof children === 'string' ? (
          <Text color="Schemes/On Surface Variant" variant="bodySmall">
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

/**
 * In the vertical form the rail stretches to the height of the texts, and the line fills what the
 * icon leaves. The bottom padding of the texts thus also lengthens the line, so it spans the gap
 * to the next step. In the horizontal form the equal flex gives the steps equal widths.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  horizontalLine: { flex: 1, height: 2, marginHorizontal: 4 },
  horizontalRail: { alignItems: 'center', flexDirection: 'row' },
  horizontalText: { gap: 2, paddingEnd: 8, paddingTop: 6 },
  row: { flexDirection: 'row', gap: 12 },
  spaced: { paddingBottom: 16 },
  verticalLine: { flex: 1, marginVertical: 4, minHeight: 16, width: 2 },
  verticalRail: { alignItems: 'center' },
  verticalText: { flex: 1, gap: 2, paddingTop: 2 },
});

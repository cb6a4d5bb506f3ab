/*
 * Draws a table of activities, durations and steps in a bottom drawer, from content that the
 * parent passes in. Whether it is shown is also up to the parent.
 */
import { BottomDrawer, H3, H4 } from '@components';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';
import type { StepConversionData } from '../../documents/types/rewards';

interface StepConversionDrawerProps {
  conversionData?: StepConversionData;
  onClosePressed: () => void;
  showStepsConversion: boolean;
}

/** What an activity counts as in steps. */
export function StepConversionDrawer({
  conversionData,
  onClosePressed,
  showStepsConversion,
}: StepConversionDrawerProps) {
  const { stepConversion: styles } = useStyles();
  // Without data the labels are undefined and there are no rows, so the drawer can still render.
  const { activityLabel, conversionData: rows = [], conversionLabel, durationLabel, title } = conversionData ?? {};

  // The header and the rows must keep the same column order and flex weights to line up: 2, 1 and
  // 1 give half the width to the activity and a quarter to each of the others. Each row is a
  // single accessible element, so a screen reader takes its three cells together.
  return (
    <BottomDrawer
      body={title}
      onClosePressed={onClosePressed}
      showing={showStepsConversion}
      styleOverrides={{ dialog: styles.drawerView, tooltipBody: styles.activityBody }}
    >
      <View style={styles.stepsConversionContainer}>
        <View style={styles.header}>
          {[activityLabel, durationLabel, conversionLabel].map((label, column) => (
            <View key={column} style={{ flex: column === 0 ? 2 : 1 }}>
              <H3 styleOverrides={{ h3: styles.h3 }}>{label}</H3>
            </View>
          ))}
        </View>
        {rows.map(({ activity, duration, id, steps }) => (
          <View accessible key={id} style={styles.row}>
            {[activity, duration, steps].map((text, column) => (
              <View key={column} style={{ flex: column === 0 ? 2 : 1 }}>
                <H4 accessibilityRole="text" style={styles.itemsText}>
                  {text}
                </H4>
              </View>
            ))}
          </View>
        ))}
      </View>
    </BottomDrawer>
  );
}

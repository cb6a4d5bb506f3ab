import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Drawer, Link, Text, useHasLargeText } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/** Opens the table of what an hour of each activity counts for. */
export function StepsConversionChart() {
  const { content, getIconNode, styles, testId } = useMyHealthDashboardContext('stepsConversionChart');
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => setIsOpen(!isOpen);
  // Three columns would break the words of large text.
  const stacked = useHasLargeText() && { flexDirection: 'column' as const };
  const cell = stacked ? undefined : styles.chartRowText;
  const activityCell = stacked ? undefined : [styles.chartRowText, styles.activityText];

  return (
    <View style={styles.container}>
      <Link
        icon={getIconNode(Icon.CIRCLED_RIGHT)}
        iconEnd
        label={content.linkLabel}
        onPress={toggle}
        testID={testId`link`}
      />
      <Drawer onRequestClose={toggle} title={content.title} visible={isOpen}>
        <View style={styles.chartContainer}>
          <View style={[styles.chartHeader, stacked]}>
            <Text h5 style={activityCell}>
              {content.activity}
            </Text>
            <Text h5 style={cell}>
              {content.duration}
            </Text>
            <Text h5 style={cell}>
              {content.steps}
            </Text>
          </View>
          {content.activities.map(({ activity, duration, id, steps }) => (
            <View accessible key={id} style={[styles.chartRow, stacked]}>
              <Text style={activityCell}>{activity}</Text>
              <Text style={cell}>{duration}</Text>
              <Text style={cell}>{steps}</Text>
            </View>
          ))}
        </View>
      </Drawer>
    </View>
  );
}

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@core/models';
import { Drawer, Link, Text, useHasLargeText } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/** Opens the table of what an hour of each activity counts for. */
export function StepsConversionChart() {
  const { content, getIconNode, styles, testId } = useMyHealthDashboardContext('stepsConversionChart');
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => setIsOpen(!isOpen);
  // Three columns would break the words of large text.
  const isStacked = useHasLargeText();
  const activityCell = [styles.chartRowText, styles.activityText];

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
          {!isStacked && (
            <View style={styles.chartHeader}>
              <Text h5 style={activityCell}>
                {content.activity}
              </Text>
              <Text h5 style={styles.chartRowText}>
                {content.duration}
              </Text>
              <Text h5 style={styles.chartRowText}>
                {content.steps}
              </Text>
            </View>
          )}
          {content.activities.map(({ activity, duration, id, steps }) =>
            isStacked ? (
              <View accessible key={id} style={[styles.chartRow, layout.stacked]}>
                <Text h5>{activity}</Text>
                <Text>{`${content.duration}: ${duration}`}</Text>
                <Text>{`${content.steps}: ${steps}`}</Text>
              </View>
            ) : (
              <View accessible key={id} style={styles.chartRow}>
                <Text style={activityCell}>{activity}</Text>
                <Text style={styles.chartRowText}>{duration}</Text>
                <Text style={styles.chartRowText}>{steps}</Text>
              </View>
            ),
          )}
        </View>
      </Drawer>
    </View>
  );
}

const layout = StyleSheet.create({ stacked: { flexDirection: 'column' } });

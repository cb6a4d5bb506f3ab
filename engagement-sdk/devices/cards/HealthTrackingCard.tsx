/*
 * Lists one row for each metric category that has types, between a header with refresh and info
 * buttons and a footer that leads to history and device management. The values come from the
 * summary passed in, and reloading is left to the caller through onRefresh. The one state held
 * here is whether the info popup is open.
 */
import { Button, ButtonType, H3, Icon, IconNames, Popup } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { MIN_TOUCH_TARGET, Touchable } from '@ui';

import { EngagementFeatures } from '../../contract';
import { useContent, useFeatures, useStyles } from '../../core/hooks';
import type { SummaryData } from '../data/SummaryData';
import { dscOnInfoClicked, onAddDeviceClicked, onSettingsClicked } from './cardActions';
import { MetricCategory, metricCategories, metricTypesInCategory } from './metricCategories';
import { TrackedMetricView } from './TrackedMetricView';

/** The categories that the member has, in their order. */
export function useMetricCategories(): MetricCategory[] {
  const hasDental = useFeatures(EngagementFeatures.DENTAL_HEALTH_ASSESSMENT_BADGES);
  // Spreads into a new array so that the shared metricCategories stays as it is. Without the
  // dental feature that shared array itself is returned, so callers must not change it.
  return hasDental ? [...metricCategories, MetricCategory.Dental] : metricCategories;
}

function useHealthTrackingCard() {
  const [showPopup, setShowPopup] = useState(false);
  return {
    healthMetrics: useMetricCategories(),
    labels: useContent().deviceIntegration,
    setShowPopup,
    showPopup,
    styles: useStyles().devices.healthTrackingCard,
  };
}

/**
 * Gives the 22-point icon a larger area to press than the icon itself fills.
 */
const area = { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: 36 } as const;
const stretch = { stretchGuard: { flex: 0, maxWidth: '100%' } } as const;

/** The latest value of everything that the member's devices measure. */
export function HealthTrackingCard({ onRefresh, summaryData }: { onRefresh: () => void; summaryData: SummaryData }) {
  const { healthMetrics, labels, setShowPopup, showPopup, styles } = useHealthTrackingCard();
  // Called as a plain function, not rendered as a component: a component defined in here would be
  // a new type on each render, and React would remount its content.
  const iconButton = (name: IconNames, label: string, onPress: () => void) => (
    <Touchable accessibilityLabel={label} onPress={onPress} style={area}>
      <Icon name={name} size={22} style={styles.icon} />
    </Touchable>
  );

  return (
    <View style={styles.container}>
      <View style={styles.header}>
        <H3 styleOverrides={{ h3: styles.title }}>{labels.activityTracker}</H3>
        <View style={{ flexDirection: 'row' }}>
          {iconButton(IconNames.REFRESH, labels.refresh, onRefresh)}
          {iconButton(IconNames.INFO, labels.activityTrackerInfoTitle, () => {
            dscOnInfoClicked();
            setShowPopup(true);
          })}
        </View>
      </View>
      {healthMetrics.map((category) => {
        // Calories stand for all of a day's meals.
        const types = metricTypesInCategory(category, false);
        // The first type lends the row its icon and number format, while the measurements of all
        // types are passed on. Dental gives [Brush, Floss], so Brush sets the look and both values
        // appear. Nutrition gives [Calories] alone, because false is passed above even when the
        // nutrition tracker is on. A category without types would get no row.
        const [metricType] = types;
        return metricType ? (
          <TrackedMetricView
            key={category}
            metricCategory={category}
            metrics={types.map((type) => summaryData.healthMetricForType(type))}
            metricType={metricType}
          />
        ) : null;
      })}
      <View style={styles.buttons}>
        <Button
          buttonText={labels.seeHistory}
          onPress={onSettingsClicked}
          styleOverrides={stretch}
          testID="engagement.activityTracking.history"
          type={ButtonType.SMALL_PRIMARY_ACTIVE}
        />
        <Button
          buttonText={labels.manageDevices}
          onPress={() => onAddDeviceClicked('HealthTrackerCard')}
          styleOverrides={stretch}
          testID="engagement.activityTracking.manageDevices"
          type={ButtonType.SMALL_SECONDARY_ACTIVE}
        />
      </View>
      <Popup
        body={labels.activityTrackerInfo}
        buttons={[{ onPress: () => setShowPopup(false), text: labels.close, type: 'primary' }]}
        isVisible={showPopup}
        onBackdropPress={() => setShowPopup(false)}
        title={labels.activityTrackerInfoTitle}
      />
    </View>
  );
}

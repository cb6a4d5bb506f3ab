/*
 * Shows one tab for each metric category the member has, and under the strip the content of the
 * open tab. The category held in local state drives everything: it picks the page to draw and is
 * what the view model is asked to load. Loading starts when the screen gains focus and again when
 * the category changes. Notices and the updating spinner come from the view model's state, not
 * from the screen itself.
 */
import { PageAlert } from '@components';
import { useCallback, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { KeyboardAwareScrollView } from '@platform/keyboard';
import { MIN_TOUCH_TARGET, Tabs } from '@ui';

import { EngagementFeatures } from '../../contract';
import { useContent, useFeatures, useNavFocusEffect, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useMetricCategories } from '../cards/HealthTrackingCard';
import { MetricCategory, metricCategoryToName } from '../cards/metricCategories';
import { DentalTab } from '../dental/DentalTab';
import { CategoryPage } from './CategoryPage';

// The strip then shows all of its short names.
const narrowTabs = { tabContainer: { minWidth: MIN_TOUCH_TARGET } };

type ScreenProps = Parameters<typeof useNavigationParams>[0];

/** What the member's devices measure, with a tab for each kind. */
export function DevicesLandingScreen(props: ScreenProps) {
  const { metricCategory } = useNavigationParams(props);
  const categories = useMetricCategories();
  // A category passed by navigation opens only if it is among the member's tabs; otherwise the
  // first tab does. With tabs Steps and Dental, a request for Dental opens Dental, and no request
  // opens Steps. The default covers an empty list, where the initial state is undefined.
  const [category = MetricCategory.Steps, setCategory] = useState(
    () => categories.find((candidate) => candidate === metricCategory) ?? categories[0],
  );
  const [viewModel, state] = useViewModel('devicesLanding');
  const { deviceIntegration: labels } = useContent();
  const nutritionOn = useFeatures(EngagementFeatures.NUTRITION_TRACKER);
  const styles = useStyles().devices.landing;
  const { pageAlert } = viewModel;

  // The callback must change with the category, since that is what makes a tab change load again.
  useNavFocusEffect(useCallback(() => void viewModel.load(false, category), [category, viewModel]));

  return (
    <View style={styles.page}>
      {pageAlert && <PageAlert {...pageAlert} showing />}
      <KeyboardAwareScrollView stickyHeaderIndices={[0]}>
        <View style={styles.tabContainer}>
          <Tabs
            initialTab={categories.indexOf(category)}
            onTabChange={({ key }) => {
              viewModel.clearPageAlert();
              setCategory(key);
            }}
            styles={narrowTabs}
            tabs={categories.map((key) => ({
              key,
              label: metricCategoryToName(labels, key, nutritionOn),
              testID: `engagement.activityTracking.tab.${key}`,
            }))}
          />
        </View>
        {category === MetricCategory.Dental ? <DentalTab /> : <CategoryPage category={category} key={category} />}
      </KeyboardAwareScrollView>
      {state.status === 'ready' && state.updating && (
        <View style={styles.updatingIndicator}>
          <ActivityIndicator accessibilityLabel={labels.loading} size="large" />
        </View>
      )}
    </View>
  );
}

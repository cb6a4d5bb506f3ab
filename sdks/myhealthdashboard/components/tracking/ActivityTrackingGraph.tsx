/*
 * Lets the member page through a category's history and choose how long a period is. Two numbers
 * make up the state: which kind of period, and how many periods back from the newest. From them
 * getPeriod works out the dates, which go to the label and to MetricPlot.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { type Engagement, localeOf } from '@core/models';
import { GraphDateSelector, Selector } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MetricPlot } from './MetricPlot';
import { describePeriod, getPeriod, periods } from './periods';

interface ActivityTrackingGraphProps {
  inverted?: boolean;
  metricCategory: Engagement.MetricCategory;
  seriesColors?: readonly string[];
}

/** A category's values by day or month, one period at a time. */
export function ActivityTrackingGraph({ inverted, metricCategory, seriesColors }: ActivityTrackingGraphProps) {
  const { content, language, styles, theme } = useMyHealthDashboardContext('activityTrackingGraph');
  const [periodIndex, setPeriodIndex] = useState(0);
  // Zero is the newest period, and the button for the next one has no handler there, so the count
  // cannot fall below it.
  const [stepsBack, setStepsBack] = useState(0);
  // The fallback serves the type checker, for which an index may miss; the selector offers only
  // entries of the list.
  const name = periods[periodIndex] ?? 'week';
  const period = getPeriod(name, stepsBack);
  const locale = localeOf(language);

  return (
    <View>
      <Selector
        items={periods.map((option) => ({ label: content[option] }))}
        onIndexChange={(index) => {
          setPeriodIndex(index);
          // The steps are counted in the chosen kind of period, so 3 weeks back would otherwise
          // turn into 3 of the new kind.
          setStepsBack(0);
        }}
        selectedIndex={periodIndex}
      />
      <GraphDateSelector
        label={describePeriod(name, period, locale)}
        onNextPress={stepsBack > 0 ? () => setStepsBack(stepsBack - 1) : undefined}
        onPreviousPress={() => setStepsBack(stepsBack + 1)}
        styles={inverted ? { dateSelectorIcon: { color: theme.colorScheme.white } } : undefined}
      />
      <theme.errorBoundary.inline expectedHeight={240 * theme.scale}>
        <MetricPlot
          // Each period has readers of its own, so that a late answer cannot show under the wrong dates.
          key={`${name}${stepsBack}${metricCategory}`}
          locale={locale}
          metricCategory={metricCategory}
          period={period}
          seriesColors={seriesColors ?? styles.graphPlot.seriesColors}
        />
      </theme.errorBoundary.inline>
    </View>
  );
}

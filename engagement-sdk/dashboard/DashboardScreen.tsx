/*
 * Draws the dashboard from dashboardCards, in that list's order, after leaving out cards whose
 * listed features are all off. An error boundary around each card keeps one that throws while
 * drawing from taking the others down.
 */
import { createElement } from 'react';
import { View } from 'react-native';

import { useBehaviorSubject } from '@core/hooks';

import { RootContainer } from '../components/RootContainer';
import type { ScrollRef } from '../core/AbstractViewModel';
import { useEngagementSdk, useStyles } from '../core/hooks';
import { useEngagementContextOnly } from '../EngagementContext';
import { SentAlert } from '../questionnaires/dashboard/SentAlert';
import { dashboardCards } from './cards';

/** The start of the wellness area. Each card loads and fails by itself. */
export function DashboardScreen({ refCallback }: { refCallback?: (scrollView: ScrollRef) => void }) {
  const { errorBoundary } = useEngagementContextOnly().theme;
  // Subscribed to, so that cards come and go when the set changes. A card without a features list
  // passes the filter through `?? true`, whereas an empty list would hide it, since `some` on it
  // gives false.
  const features = useBehaviorSubject(useEngagementSdk().features)[0];
  const { dashboard: styles } = useStyles();

  return (
    <RootContainer refCallback={refCallback}>
      <View style={styles.container}>
        {dashboardCards
          .filter((card) => card.features?.some((feature) => features.has(feature)) ?? true)
          .map(({ getComponent, name }) => (
            <errorBoundary.inline key={name}>{createElement(getComponent())}</errorBoundary.inline>
          ))}
      </View>
      <SentAlert />
    </RootContainer>
  );
}

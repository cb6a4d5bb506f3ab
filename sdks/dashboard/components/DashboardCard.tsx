/*
 * Provides the frame and the heading shared by the dashboard's cards. DashboardCard passes its
 * remaining props to an error boundary inside the card, so the card's outline stays when its
 * content fails. DashboardCardHeader is separate and is placed by whoever fills the card.
 */
import { View } from 'react-native';

import { Card, Text, useHasLargeText } from '@ui';

import { useDashboardContext } from '../DashboardContext';
import { type LegacyBoundaryProps, LegacyWidgetErrorBoundary } from './boundaries';

/** A card that loads and fails by itself. */
export function DashboardCard({ inSection, ...props }: LegacyBoundaryProps & { inSection?: boolean }) {
  const { styles } = useDashboardContext('dashboardCard');
  return (
    <Card styles={{ container: { ...styles.card, ...(inSection && styles.inSection) } }}>
      <LegacyWidgetErrorBoundary {...props} />
    </Card>
  );
}

interface DashboardCardHeaderProps {
  extraSpacing?: boolean;
  hideDivider?: boolean;
  subtitle?: string;
  title: string;
}

export function DashboardCardHeader({ extraSpacing, hideDivider, subtitle, title }: DashboardCardHeaderProps) {
  const { styles } = useDashboardContext('dashboardCardHeader');
  const hasLargeText = useHasLargeText();
  // Large text needs the full width, so the extra inset is dropped then. It comes first in the
  // style arrays, which lets the title and subtitle styles override it.
  const inset = extraSpacing && !hasLargeText ? styles.extraSpacing : undefined;
  return (
    <View>
      <Text h2 role="heading" style={[inset, styles.title]}>
        {title}
      </Text>
      {subtitle ? (
        <Text caption style={[inset, styles.subtitle]}>
          {subtitle}
        </Text>
      ) : null}
      {!hideDivider && <View style={styles.divider} />}
    </View>
  );
}

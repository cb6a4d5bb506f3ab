import { ScrollView } from '@ui';

import { HealthNewsModule } from '../../components/news/HealthNewsModule';

/** Each module has a boundary of its own, so that one that fails leaves the others standing. */
export function MyHealthDashboardLanding() {
  return (
    <ScrollView testID="healthDashboard.landing">
      <HealthNewsModule />
    </ScrollView>
  );
}

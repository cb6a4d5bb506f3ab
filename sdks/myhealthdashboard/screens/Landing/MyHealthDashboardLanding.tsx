import { ScrollView, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

export function MyHealthDashboardLanding() {
  const { content } = useMyHealthDashboardContext('myHealthDashboardLanding');
  return (
    <ScrollView>
      <Text h1 role="heading">
        {content.title}
      </Text>
    </ScrollView>
  );
}

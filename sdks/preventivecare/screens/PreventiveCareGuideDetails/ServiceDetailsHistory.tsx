import { Button, Card, Text } from '@ui';

import type { PreventiveCareSummary } from '../../services/types';
import { ServiceDetailsItem } from './ServiceDetailsItem';
import { useServiceDetailsHistory } from './useServiceDetailsHistory';

export function ServiceDetailsHistory({ careSummary }: { careSummary: PreventiveCareSummary }) {
  const { content, onViewAllClaimsPress, shown, styles } = useServiceDetailsHistory(careSummary);

  return (
    <Card>
      <Text h3 role="heading" style={styles.serviceDetailsHistory.title}>
        {content.serviceDetails.history}
      </Text>
      {careSummary.nextServiceStatus && (
        <ServiceDetailsItem careSummary={careSummary} isLastServiceItem={shown.length === 0} />
      )}
      {shown.map((recentService, index) => (
        <ServiceDetailsItem
          key={index}
          careSummary={careSummary}
          isLastServiceItem={index === shown.length - 1}
          recentService={recentService}
        />
      ))}
      {onViewAllClaimsPress && (
        <Button compact inverted onPress={onViewAllClaimsPress} title={content.serviceDetails.viewAll} />
      )}
    </Card>
  );
}

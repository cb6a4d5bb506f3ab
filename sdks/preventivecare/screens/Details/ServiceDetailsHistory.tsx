import { AppUrl } from '@core/models';
import { Button, Card, Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';
import { ServiceDetailsItem } from './ServiceDetailsItem';

const recentServicesLimit = 2;

export function ServiceDetailsHistory({ careSummary }: { careSummary: PreventiveCareSummary }) {
  const { content, metrics, navigationHandler, styles } = usePreventiveCareGuideContext();
  const shown = careSummary.recentServices.slice(0, recentServicesLimit);
  const hasMore = careSummary.recentServices.length > shown.length;

  function onViewAllClaimsPress() {
    metrics.trackAction(PREVENTIVE_CARE_GUIDE_TAGS.ACTIONS.HISTORY_VIEW_ALL_BUTTON);
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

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
      {hasMore && navigationHandler.canLinkTo(AppUrl.CLAIMS_LANDING) && (
        <Button compact inverted onPress={onViewAllClaimsPress} title={content.serviceDetails.viewAll} />
      )}
    </Card>
  );
}

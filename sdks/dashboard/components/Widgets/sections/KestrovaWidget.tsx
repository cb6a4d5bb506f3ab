import { useCallback } from 'react';
import { View } from 'react-native';

import { useApi } from '@core/hooks';
import { AppUrl, Dashboard } from '@core/models';
import { Text } from '@ui';

import { DASHBOARD_TAGS, DashboardFeatures } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { DashboardSection } from '../../DashboardSection';
import { DashboardSectionCards } from './DashboardSectionCards';
import { type CardFooter, useDashboardSectionCards } from './useDashboardSectionCards';

const { LinkType, Subcategory } = Dashboard.ActionItem;

/** The hint that a prescription could move to home delivery. The section does without it when the call fails. */
function useTransferFooter(): CardFooter | undefined {
  const { content, features, pharmacyService } = useDashboardContextOnly();
  const isOffered =
    features.isEnabled(DashboardFeatures.TRANSFER_OPPORTUNITIES_NOTIFICATION) &&
    features.isEnabled(DashboardFeatures.PHARMACY);
  const load = useCallback(async () => isOffered && pharmacyService.getOpportunities(), [isOffered, pharmacyService]);
  if (!useApi(load, []).data) return undefined;
  return {
    analyticTag: DASHBOARD_TAGS.ACTIONS.KESTROVA_PHARMACY.FOOTER_ANALYTICS.TRANSFER_OPPORTUNITIES_ANALYTICS,
    destination: { route: AppUrl.PRESCRIPTIONS },
    linkType: LinkType.APP_LINK,
    text: content.prescriptionsTransferOpportunity.notificationTitle,
  };
}

export function KestrovaWidget() {
  const { content, getIllustration, styles } = useDashboardContextOnly();
  const { cards: ownCards, logoLabel, subtitle, title } = content.section.pharmacy;
  const footer = useTransferFooter();
  const cards = useDashboardSectionCards(
    ownCards.map((card) => (card.id === Subcategory.PRESCRIPTIONS ? { ...card, footer } : card)),
  );

  if (cards.length === 0) return null;

  const logotype = (
    <View accessible aria-label={logoLabel} role="img">
      {getIllustration('KESTROVA_RX_PHARMACY', { fill: styles.dashboardSectionHeader.title.color })}
    </View>
  );

  return (
    <DashboardSection header={title || logotype} testID="kestrovarx.dashboard.header">
      {subtitle ? (
        <Text
          bodySmall
          style={styles.dashboardSectionHeader.customKestrovaRxHeader}
          testID="kestrovarx.dashboard.subheader"
        >
          {subtitle}
        </Text>
      ) : null}
      <DashboardSectionCards cards={cards} />
    </DashboardSection>
  );
}

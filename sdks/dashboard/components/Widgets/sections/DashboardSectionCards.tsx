import { useRef } from 'react';
import { View } from 'react-native';

import { Dashboard, Icon } from '@core/models';
import { CTACard, Text, Touchable } from '@ui';

import type { ActionItem } from '../../../contract';
import { useScopedDashboardContext } from '../../../DashboardContext';
import { useDestinations } from '../../../hooks/useDestinations';
import { useTrackActionItemsImpression } from '../../ActionItems/useTrackActionItemsImpression';
import { useScrollContext, type ViewRef } from '../../DashboardScrollContext';
import { dashboardCardIcons, dashboardCardRightIcons } from './cardIcons';
import type { CardFooter, OfferedCard } from './useDashboardSectionCards';

const { NbaSubDestination, Origin } = Dashboard.ActionItem;

function FooterLink({ footer }: { footer: CardFooter }) {
  const { getIcon, metrics, styles } = useScopedDashboardContext('dashboardSection');
  const { open } = useDestinations();

  function onPress() {
    metrics.trackAction(footer.analyticTag);
    open(footer);
  }

  return (
    <Touchable onPress={onPress} role="link" style={styles.footer}>
      {getIcon(Icon.IDEA, { style: styles.footerIcon })}
      <Text bodySmall style={styles.footerText}>
        {footer.text}
      </Text>
    </Touchable>
  );
}

function SectionCardView({ footer, id, onCTACardPress, subCardSeed, subtitle, title }: OfferedCard) {
  const { getIconNode, styles } = useScopedDashboardContext('dashboardSection');
  const { onVisible } = useScrollContext();
  const trackImpression = useTrackActionItemsImpression();
  const viewRef: ViewRef = useRef(null);
  const rightIcon = dashboardCardRightIcons[id];

  const onSubcardVisible = (seed: ActionItem) =>
    trackImpression({
      category: seed.category,
      destination: Origin.HOME,
      maxActionItemCount: 1,
      subCardImpressionItems: [seed],
      subCategory: seed.subcategory,
      subDestination: NbaSubDestination.SUB_CARD,
    });

  return (
    <View
      // A seed that comes late has to cause a layout, also where it leaves the card's size as it was.
      key={subCardSeed?.id}
      ref={viewRef}
      collapsable={false}
      onLayout={subCardSeed && (() => onVisible(viewRef, () => onSubcardVisible(subCardSeed)))}
    >
      <CTACard
        footer={footer ? <FooterLink footer={footer} /> : subCardSeed?.headerContent}
        icon={getIconNode(dashboardCardIcons[id])}
        onPress={onCTACardPress}
        rightIcon={rightIcon && getIconNode(rightIcon)}
        styles={styles.ctaCard}
        subtitle={subtitle}
        testID={`dashboard.sectioncard.${id}`}
        title={title}
      />
    </View>
  );
}

export function DashboardSectionCards({ cards }: { cards: OfferedCard[] }) {
  return cards.map((card) => <SectionCardView key={card.title} {...card} />);
}

/*
 * Renders the cards that useDashboardSectionCards offers, each as a CTACard with icons chosen by
 * the card's id. A wrapper around each card carries the ref and layout callback through which the
 * impression of its recommendation is reported.
 */
import { Icon } from '@core/models';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { CTACard, Text, Touchable } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';
import { useDestinations } from '../../../hooks/useDestinations';
import { dashboardCardIcons, dashboardCardRightIcons } from './cardIcons';
import type { CardFooter, OfferedCard } from './useDashboardSectionCards';
import { useDashboardSubCardImpressions } from './useDashboardSubCardImpressions';

/**
 * Tracks its own tag and opens its own destination, apart from the press handler of the card that
 * holds it. The footer can go straight to open because CardFooter extends Target.
 */
function FooterLink({ footer }: { footer: CardFooter }) {
  const { getIcon, metrics, styles } = useDashboardContext('dashboardSection');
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
  const { getIconNode, styles } = useDashboardContext('dashboardSection');
  const { onLayout, viewRef } = useDashboardSubCardImpressions(subCardSeed);
  // An id without a right icon gives undefined, and the check below then skips getIconNode.
  const rightIcon = dashboardCardRightIcons[id];

  // A footer link takes precedence over the recommendation's header content. A card that has both
  // shows only the link, yet its layout callback still reports the recommendation.
  return (
    <FocusTarget
      // A seed that comes late has to cause a layout, also where it leaves the card's size as it was.
      key={subCardSeed?.id}
      ref={viewRef}
      onLayout={onLayout}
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
    </FocusTarget>
  );
}

/**
 * Titles serve as React keys, so two cards of one section must not share a title.
 */
export function DashboardSectionCards({ cards }: { cards: OfferedCard[] }) {
  return cards.map((card) => <SectionCardView key={card.title} {...card} />);
}

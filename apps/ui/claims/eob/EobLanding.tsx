import { ScrollSurface, useLargeText } from '@microapps/ui';
import { View } from 'react-native';

import { withClaimsLayout } from '../layout/ClaimsLayout';
import { EobCard } from './EobCard';
import { EobLandingFooter } from './EobLandingFooter';
import { EobLandingHeader } from './EobLandingHeader';
import { GoDigitalOffer } from './GoDigitalOffer';
import { useEobLanding } from './useEobLanding';

/** Explains EOBs, and leads to those of each type. */
export const EobLanding = withClaimsLayout(function EobLanding() {
  const { eobCards, isMobile, styles } = useEobLanding();
  const isFull = useLargeText() || isMobile;
  return (
    <ScrollSurface contentContainerStyle={styles.content} tabIndex={0}>
      <EobLandingHeader />
      <GoDigitalOffer />
      <View style={styles.grid}>
        {eobCards.map((card) => (
          <View key={card.eobType} style={isFull ? styles.cardFull : styles.cardThird}>
            <EobCard card={card} />
          </View>
        ))}
      </View>
      <EobLandingFooter />
    </ScrollSurface>
  );
});

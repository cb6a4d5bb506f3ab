/*
 * Builds the cards of the EOB landing from its content and features, and maps a pressed card to a
 * screen. The features matter in both halves: they go into getEobCards, and they decide whether
 * vision and pharmacy lead to EOBs or to the claims list.
 */
import { ClaimType, Feature } from '@models/lib/claims';
import { useMemo } from 'react';

import { useClaimsNavigation } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { eobCardClaimTypes, type EobCardType, getEobCards } from './eobCards';

export function useEobLanding() {
  const { analyticsId, content, features, isMobile, styles } = useClaimsMicroappContext('eobLanding');
  const eobCards = useMemo(() => getEobCards(content.cards, features), [content.cards, features]);
  return { analyticsId, eobCards, isMobile, styles };
}

/** Opens the EOBs of a card. Where the plan has none to download, the claims tell the same. */
export function useOpenEobCard() {
  const { features } = useClaimsMicroappContext('eobLanding');
  const navigation = useClaimsNavigation();
  return (cardType: EobCardType) => {
    const eobType = eobCardClaimTypes[cardType];
    // Has to come first, because the next branch takes whatever isn't pharmacy and would send
    // vision to the EOB screen even without the download feature.
    if (eobType === ClaimType.Vision && !features.has(Feature.EOB_VISION_DOWNLOAD)) {
      navigation.navigate('ClaimsSummary', { type: 'vision' });
    } else if (eobType !== ClaimType.Pharmacy) {
      navigation.navigate('ClaimsEobSummary', { eobType });
    } else if (features.has(Feature.EOB_INTEGRATED_PHARMACY)) {
      navigation.navigate('ClaimsEobPharmacySummary', { eobType });
    } else {
      navigation.navigate('ClaimsSummary', { type: 'pharmacy' });
    }
  };
}

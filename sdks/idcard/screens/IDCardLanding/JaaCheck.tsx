/*
 * Decides between the children and a notice, by a feature flag and the first of the selected
 * cards.
 */
import type { ReactNode } from 'react';

import { IdCard } from '@core/models';
import { InlineAlert, Text } from '@ui';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import { getSelectedCards } from '../../utils/selection';

/** Under a joint administrative arrangement a notice stands in for all cards. The member's first card decides. */
export function JaaCheck({ children }: { children: ReactNode }) {
  const {
    content: { idCard: content },
    features,
    state,
  } = useIDCardContext();
  const [card] = getSelectedCards(state);
  // Without a card, or without transientData on it, the children are shown as usual.
  if (!features.isEnabled(IDCardFeatures.IDCARDS_JAA_MESSAGE) || !card?.transientData?.jaaEnabled) return children;

  // Both notices replace the children; the indicator only chooses the milder info text over the
  // titled error.
  if (card.jaaSuppressIndicator === IdCard.JAASuppressIndicator.YES) {
    return <InlineAlert type="info">{content.jaaSupressIndicatorCheck.message}</InlineAlert>;
  }
  return (
    <InlineAlert networkRelated={false} type="error">
      <Text h5>{content.jaaCheck.title}</Text>
      <Text bodySmall>{content.jaaCheck.message}</Text>
    </InlineAlert>
  );
}

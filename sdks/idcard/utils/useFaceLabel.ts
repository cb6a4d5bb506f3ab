import { formatLabel, getFullName, spellOut } from '@core/format';

import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';
import { getSelectedCards } from './selection';

export const FACES = ['front', 'back'] as const;

/** What a screen reader says of a face of the selected member's cards, which are pictures. */
export function useFaceLabel() {
  const { content, state } = useIDCardContext();
  const cards = getSelectedCards(state);

  return (card: IDCard, face: (typeof FACES)[number]) => {
    const owner = formatLabel(content.idCard[face], { name: getFullName(card) });
    const label = card.memberNumber
      ? `${owner}. ${content.transientCard.identificationNumber} ${spellOut(card.memberNumber)}`
      : owner;
    // Several cards of one member would have the same name.
    const position = { activeCard: cards.indexOf(card) + 1, totalCards: cards.length };
    return cards.length > 1 ? `${formatLabel(content.idCard.selectedCardIndication, position)}. ${label}` : label;
  };
}

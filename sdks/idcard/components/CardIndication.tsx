/*
 * Fills a content label with the position of the active card among the selected cards, and sets it
 * in a row with the control passed as children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Text } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { getSelectedCards } from '../utils/selection';

/** Which of the member's cards is shown, beside a control for that card. */
export function CardIndication({ children }: { children: ReactNode }) {
  const { content, state, styles } = useIDCardContext();
  // The index counts from zero but the label from one: index 0 of 3 cards gives 1 and 3.
  const position = { activeCard: state.activeIdCardIndex + 1, totalCards: getSelectedCards(state).length };
  return (
    <View style={styles.idCard.indicationRow}>
      <Text bodySmall style={styles.idCard.muted} testID="idCard.landing.selectedCardIndication">
        {formatLabel(content.idCard.selectedCardIndication, position)}
      </Text>
      {children}
    </View>
  );
}

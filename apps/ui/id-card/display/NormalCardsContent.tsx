/*
 * Draws a list of cards, each as its own picture with an optional checkbox before it. On a phone
 * the picture sits in a pressable that hands its card back for zooming; elsewhere it stands bare.
 * Neither ticks nor zoom are kept here: ticks are read from the selection passed in, and presses
 * are only reported to the caller.
 */
import { Checkbox } from '@microapps/ui';
import type { HealthIdentificationCard } from '@models/lib/idcard';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Pressable } from '@platform/pressable';

import { getCardId } from '../data/cards';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { IdCardImage } from './IdCardImage';

/**
 * The owner of the ids stays outside. One callback serves both ticking and unticking, so the
 * receiver has to compare the id with selectedCardIds to know which was meant.
 */
export interface CardSelection {
  onCardSelect: (cardId: string) => void;
  selectedCardIds: readonly string[];
}

interface NormalCardsContentProps {
  cards: readonly HealthIdentificationCard[];
  /** Whose card it is, and which of theirs. */
  nameCard: (card: HealthIdentificationCard) => string;
  /**
   * Fires on phones alone, since the picture takes no press on wider screens.
   */
  onZoomPress: (card: HealthIdentificationCard) => void;
  /** Gives each card a box to tick. */
  selection?: CardSelection;
}

export function NormalCardsContent({ cards, nameCard, onZoomPress, selection }: NormalCardsContentProps) {
  const { content, isMobile, styles, testId } = useIdCardComponentContext('normalCardsContent');
  return (
    <View style={styles.container}>
      {cards.map((card, index) => {
        // Made once, because both branches below place the same picture, either inside the
        // pressable or by itself.
        const image = <IdCardImage cards={[card]} nameCard={nameCard} testID={testId`content`} />;
        // The spoken label counts from one and the test id from zero: the first card's box is
        // announced with index 1 but tested as checkbox-0.
        return (
          <View key={getCardId(card)} style={styles.card}>
            {selection && (
              <View style={styles.checkbox}>
                <Checkbox
                  accessibilityLabel={formatLabel(content.cardCheckboxAccessibilityLabel, { index: index + 1 })}
                  onPress={() => selection.onCardSelect(getCardId(card))}
                  status={selection.selectedCardIds.includes(getCardId(card)) ? 'checked' : 'unchecked'}
                  testID={testId`checkbox-${index}`}
                />
              </View>
            )}
            {isMobile ? (
              <Pressable
                aria-label={`${content.zoomImageAccessibilityLabel}: ${nameCard(card)}`}
                onPress={() => onZoomPress(card)}
                role="button"
                style={styles.image}
                testID={testId`image-pressable`}
              >
                {image}
              </Pressable>
            ) : (
              image
            )}
          </View>
        );
      })}
    </View>
  );
}

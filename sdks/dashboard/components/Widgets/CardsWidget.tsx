/*
 * Draws the shortcuts as cards, two to a row, with a card that has a row to itself stretched to
 * full width. The hook supplies the cards and handles a press by the card's appUrl.
 */
import { View } from 'react-native';

import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { useCardsWidget } from './useCardsWidget';

/** The grid of shortcuts. */
export function CardsWidget() {
  const { dashboardCards, getIcon, handleCardPress, styles } = useCardsWidget();
  const hasLargeText = useHasLargeText();

  return (
    <View style={styles.container}>
      {dashboardCards.map(({ appUrl, icon, label, testId }, index) => {
        // Large text gives every card its own row. Otherwise only a last card at an even index is
        // alone: of five cards the one at index 4 is, while of four the last has index 3 and
        // shares its row.
        const isAloneInRow = hasLargeText || (index === dashboardCards.length - 1 && index % 2 === 0);
        return (
          <Card
            key={testId}
            noPadding
            styles={{ container: { ...styles.card, ...(isAloneInRow ? styles.fullWidth : styles.halfWidth) } }}
            testID="dashboard.cardsWidget.cardContainer"
          >
            <View style={styles.ornament} />
            <Touchable
              aria-label={label}
              onPress={() => handleCardPress(appUrl)}
              style={isAloneInRow ? styles.rowDirection : styles.columnDirection}
              testID="dashboard.cardsWidget.card"
            >
              {getIcon(icon, { style: styles.icon })}
              <Text h5 style={styles.label} testID="dashboard.cardsWidget.title">
                {label}
              </Text>
            </Touchable>
          </Card>
        );
      })}
    </View>
  );
}

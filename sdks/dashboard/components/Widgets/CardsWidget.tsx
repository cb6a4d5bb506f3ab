import { View } from 'react-native';

import { checkAccess } from '@core/features';
import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { useDashboardContextOnly } from '../../DashboardContext';

/** The grid of shortcuts. */
export function CardsWidget() {
  const { content, features, getIcon, navigationHandler, styles: sheets } = useDashboardContextOnly();
  const styles = sheets.cardWidget;
  const hasLargeText = useHasLargeText();
  const cards = content.dashboardCards.filter(
    ({ appUrl, authorizationRule }) =>
      checkAccess(authorizationRule, [...features.enabledFeatures]) && (!appUrl || navigationHandler.canLinkTo(appUrl)),
  );

  return (
    <View style={styles.container}>
      {cards.map(({ appUrl, icon, label, testId }, index) => {
        const isAloneInRow = hasLargeText || (index === cards.length - 1 && index % 2 === 0);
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
              onPress={() => appUrl && navigationHandler.linkTo({ action: appUrl })}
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

/*
 * Lays out a card with an icon beside a title, a description and a button. The texts, the styles
 * and the press handler all come from the hook, so this component holds no state or decisions of
 * its own.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, Card, Text } from '@ui';

import { useAdvanceAccessWidget } from './useAdvanceAccessWidget';

export function AdvanceAccessWidget() {
  // Without an active option the description is empty, but the title and the button are still
  // drawn.
  const { activeWidgetOption, content, getIcon, onReroRaroPress, styles } = useAdvanceAccessWidget();
  return (
    <Card row styles={{ row: { container: styles.card } }} testID="dashboard.advanceAccessWidget.card">
      {getIcon(Icon.HEART_WITH_PULSE, { style: styles.icon })}
      <View style={styles.column}>
        <Text h3 role="heading" testID="dashboard.advanceAccessWidget.title">
          {content.title}
        </Text>
        <Text bodySmall testID="dashboard.advanceAccessWidget.description">
          {activeWidgetOption?.description}
        </Text>
        <Button
          compact
          onPress={onReroRaroPress}
          styles={{ container: styles.button }}
          testID="dashboard.advanceAccessWidget.reroRaroButton"
          title={content.reroraroLowerCost}
        />
      </View>
    </Card>
  );
}

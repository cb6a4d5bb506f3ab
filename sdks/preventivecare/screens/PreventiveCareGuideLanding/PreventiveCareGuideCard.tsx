/*
 * Draws one service of the landing list as a card with two separate parts. The upper one holds the
 * picture, title, description and cycle, and opens the details screen; the footer holds the status
 * strip. Only the service code travels with the navigation, and the details screen looks up the
 * summary again from it.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Card, CardContent, Circle, Text, Touchable, useHasLargeText } from '@ui';

import { ServiceCycle } from '../../components/ServiceCycle';
import { Screen } from '../../contract';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { SERVICES } from '../../utils/preventiveServices';
import { PreventiveCareGuideCardStatus } from './PreventiveCareGuideCardStatus';

export function PreventiveCareGuideCard({ item }: { item: PreventiveCareSummary }) {
  const { content, getIcon, navigation, styles: sheets, theme } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideCard;
  const { code } = item;
  // With large text the picture is left out, which leaves its width to the texts.
  const showsPicture = !useHasLargeText();

  // The status sits outside the Touchable, so pressing it does not open the details.
  return (
    <Card testID={`preventiveCareGuide.card.${code}`}>
      <Touchable onPress={() => navigation.navigate(Screen.DETAILS, { code })} style={styles.summary}>
        {showsPicture && (
          <Circle color={theme.colorScheme.utility5} innerSize={30} size={56}>
            {getIcon(SERVICES[code].icon, { style: styles.icon })}
          </Circle>
        )}
        <View style={styles.details}>
          <Text h3>{content.services[code].title}</Text>
          <Text bodySmall style={styles.description}>
            {content.services[code].description}
          </Text>
          <ServiceCycle />
        </View>
        {getIcon(Icon.ANGLE_RIGHT, { style: styles.arrow })}
      </Touchable>
      <CardContent position="footer">
        <PreventiveCareGuideCardStatus item={item} />
      </CardContent>
    </Card>
  );
}

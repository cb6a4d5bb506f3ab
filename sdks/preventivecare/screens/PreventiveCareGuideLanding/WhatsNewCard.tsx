/*
 * Draws a card that leads to the health news page. It appears only if the news feature is enabled
 * and that page can be linked, and a press is tracked before the link is followed.
 */
import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { PreventiveCareGuideFeatures } from '../../contract';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';

export function WhatsNewCard() {
  const { content, features, getIcon, metrics, navigationHandler, styles } = usePreventiveCareGuideContext();
  const { whatsNewHeader, whatsNewSubHeader } = content.preventiveCareGuide;
  // useHasLargeText is a hook, so it must run before the early return below.
  const showsPicture = !useHasLargeText();
  const action = AppUrl.HEALTH_DASHBOARD_NEWSFEED;
  // Checks the same action that the press handler links to, so the card is not drawn for a page
  // that canLinkTo refuses.
  if (!features.isEnabled(PreventiveCareGuideFeatures.MY_HEALTH_NEWS) || !navigationHandler.canLinkTo(action))
    return null;

  function onWhatsNewButtonPress() {
    metrics.trackAction(PREVENTIVE_CARE_GUIDE_TAGS.ACTIONS.WHATS_NEW_BUTTON);
    navigationHandler.linkTo({ action, backToPrevious: true });
  }

  return (
    <Touchable
      onPress={onWhatsNewButtonPress}
      style={styles.whatsNewCard.container}
      testID="preventiveCareGuide.whatsnew.button"
    >
      <Card inverted row size="small">
        {showsPicture && getIcon(Icon.DOCUMENT, { style: styles.whatsNewCard.icon })}
        <View style={styles.whatsNewCard.texts}>
          <Text h3>{whatsNewHeader}</Text>
          <Text caption>{whatsNewSubHeader}</Text>
        </View>
      </Card>
    </Touchable>
  );
}

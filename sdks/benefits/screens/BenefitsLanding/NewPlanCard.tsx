/*
 * Shows a card that points new members to the benefits programs and can be closed for good.
 * Closing takes two steps: the close icon only opens a popup, and its ok button dismisses the
 * card. The state behind both lives in useNewPlanCard.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Card, Link, Popup, Text, Touchable } from '@ui';

import { useTextColumn } from '../../hooks/useTextColumn';
import { BenefitsIllustrationAsset } from '../../illustrations';
import { useNewPlanCard } from './useNewPlanCard';

export function NewPlanCard() {
  const {
    content,
    dismiss,
    getIcon,
    getIllustration,
    imageCard,
    isConfirming,
    isShown,
    keep,
    onClosePress,
    onLearnMorePress,
    styles,
  } = useNewPlanCard();
  const column = useTextColumn(130);

  // The popup is a sibling of the card, not a child, and its visibility depends on isConfirming
  // alone. The card stays in view behind it while the question is open. Closing the popup by other
  // means, such as the Android back button, counts as cancel and keeps the card.
  return (
    <>
      {isShown && (
        <Card>
          <View style={imageCard.imgCardContainer}>
            {getIllustration(BenefitsIllustrationAsset.HEART_PULSE_ICON, { width: 90 })}
            <View style={[imageCard.contentBox, column]}>
              <Text h4 role="heading" style={styles.label}>
                {content.learnNewPlan}
              </Text>
              <Text bodySmall>{content.newPlanDescription}</Text>
              <Link small label={content.learnMore} onPress={onLearnMorePress} />
            </View>
          </View>
          <Touchable aria-label={content.closeIcon} onPress={onClosePress} style={styles.closeIconContainer}>
            {getIcon(Icon.CLOSE_LEFT_RAIL, { style: styles.closeIcon })}
          </Touchable>
        </Card>
      )}
      <Popup
        buttons={[
          { onPress: keep, style: 'cancel', text: content.cancel },
          { onPress: dismiss, text: content.ok },
        ]}
        message={content.alertDescription}
        onRequestClose={keep}
        title={content.alertTitle}
        visible={isConfirming}
      />
    </>
  );
}

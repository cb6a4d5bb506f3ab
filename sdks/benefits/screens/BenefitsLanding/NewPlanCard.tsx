import { useState } from 'react';
import { View } from 'react-native';

import { useApi } from '@core/hooks';
import { Icon } from '@core/models';
import { Card, Link, Popup, Text, Touchable } from '@ui';

import { useBenefitsContext } from '../../BenefitsContext';
import { Screen } from '../../contract';
import { useTextColumn } from '../../hooks/useTextColumn';
import { BenefitsIllustrationAsset } from '../../illustrations';
import { getAlertDismissFlag, setAlertDismissFlag } from '../../utils/dismissFlags';

export function NewPlanCard() {
  const {
    content: { benefitsLanding: content },
    getIcon,
    getIllustration,
    logger,
    navigation,
    styles: { benefitsLanding: styles, imageCard },
    unencryptedStorage,
  } = useBenefitsContext();
  const { data: wasDismissed = true } = useApi(getAlertDismissFlag, [unencryptedStorage]);
  const [step, setStep] = useState<'confirming' | 'dismissed' | 'shown'>('shown');
  const column = useTextColumn(130);
  const keep = () => setStep('shown');

  function dismiss() {
    setStep('dismissed');
    setAlertDismissFlag(unencryptedStorage, true).catch((error: unknown) =>
      logger.warn('Failed to store the new plan dismissal', { error }),
    );
  }

  return (
    <>
      {!wasDismissed && step !== 'dismissed' && (
        <Card>
          <View style={imageCard.imgCardContainer}>
            {getIllustration(BenefitsIllustrationAsset.HEART_PULSE_ICON, { width: 90 })}
            <View style={[imageCard.contentBox, column]}>
              <Text h4 accessibilityRole="header" style={styles.label}>
                {content.learnNewPlan}
              </Text>
              <Text bodySmall>{content.newPlanDescription}</Text>
              <Link small label={content.learnMore} onPress={() => navigation.navigate(Screen.BENEFITS_PROGRAMS)} />
            </View>
          </View>
          <Touchable
            aria-label={content.closeIcon}
            onPress={() => setStep('confirming')}
            style={styles.closeIconContainer}
          >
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
        visible={step === 'confirming'}
      />
    </>
  );
}

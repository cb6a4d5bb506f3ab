import { Icon } from '@core/models';
import { Button } from '@ui';

import { InterstitialPage } from '../InterstitialPage';
import { useOrganDonorRegistry } from './useOrganDonorRegistry';

export function OrganDonorRegistryInterstitial() {
  const { content, onOrganDonorRegistryPress, onSkipButtonPress } = useOrganDonorRegistry();
  return (
    <InterstitialPage
      icon={Icon.HANDSHAKE_HEART}
      paragraphs={[content.fillOutText, content.primaryDescription]}
      preset="h5"
      title={content.registrationComplete}
    >
      <Button
        onPress={onOrganDonorRegistryPress}
        testID="interstitialscreens.organDonorRegistration.confirmButton"
        title={content.buttonConfirm}
      />
      <Button
        inverted
        onPress={onSkipButtonPress}
        testID="interstitialscreens.organDonorRegistration.skipButton"
        title={content.buttonSkip}
      />
    </InterstitialPage>
  );
}

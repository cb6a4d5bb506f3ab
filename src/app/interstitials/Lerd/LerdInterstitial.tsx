import { Icon } from '@core/models';
import { Button } from '@ui';

import { InterstitialPage } from '../InterstitialPage';
import { useLerdInterstitial } from './useLerdInterstitial';

/** Invites the member to add their language, ethnicity, race and disability to their profile. */
export function LerdInterstitial() {
  const { content, onLaterPress, onUpdatePress } = useLerdInterstitial();
  return (
    <InterstitialPage icon={Icon.GROUPS} paragraphs={[content.body, content.privacy]} title={content.title}>
      <Button onPress={onUpdatePress} testID="interstitialscreens.lerd.updateButton" title={content.update} />
      <Button inverted onPress={onLaterPress} testID="interstitialscreens.lerd.laterButton" title={content.later} />
    </InterstitialPage>
  );
}

/*
 * Defines the levels that consist only of a picture and text. Each one hands its level and picture
 * to LevelFrame, which finds the text, analytics tags and footer from the level. LevelPicture
 * turns an icon into an illustration of fixed width, and the provider level uses it as well.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Illustration } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';
import { LevelFrame } from '../LevelFrame';
import { DigitalCareGuideLevel as Level } from '../progress';

export function LevelPicture({ icon }: { icon: Icon }) {
  const { getIcon } = useDashboardContext('digitalCareGuide');
  return <Illustration icon={getIcon(icon)} width={180} />;
}

export function DigitalCareGuideWelcome() {
  const { content, getIllustration } = useDashboardContext('digitalCareGuide');
  // The wrapper makes the illustration a single accessible element with a spoken description. The
  // pictures built by LevelPicture are given no label here.
  const picture = (
    <View accessible aria-label={content.imageDescription} role="img">
      {getIllustration('DIGITAL_CARE_GUIDE_WELCOME')}
    </View>
  );
  return <LevelFrame level={Level.Welcome} picture={picture} />;
}

export function DigitalCareGuidePreventiveCare() {
  const picture = <LevelPicture icon={Icon.HEART_WITH_PULSE} />;
  return <LevelFrame level={Level.PreventiveCareAndMedicalBenefits} picture={picture} />;
}

export function DigitalCareGuideExtras() {
  const picture = <LevelPicture icon={Icon.HANDSHAKE_HEART} />;
  return <LevelFrame level={Level.SupplementalBenefitsAndEssentialExtras} picture={picture} />;
}

export function DigitalCareGuidePrescriptionBenefits() {
  return <LevelFrame level={Level.PrescriptionBenefitsAndHomeDelivery} picture={<LevelPicture icon={Icon.PILL} />} />;
}

/*
 * Frames the onboarding content with a closing button at its end. The same close callback goes to
 * the content, whose links also dismiss the drawer.
 */
import { View } from 'react-native';

import { Business } from '@core/models';
import { Button } from '@ui';

import { useTavrinContext } from '../../../state';
import { MedicaidOnboarding } from './MedicaidOnboarding';
import { OnboardingBenefits } from './OnboardingBenefits';
import { useOnboardingStyles } from './onboardingStyles';

/** What the home screen's onboarding drawer shows to a member who is new to the plan. */
export function BenefitsOnboarding({ onOnboardingClose }: { onOnboardingClose: () => void }) {
  const { businessContext, content } = useTavrinContext();
  // Just the component is chosen here. A business other than TOLVA gets the Medicare and
  // commercial welcome.
  const Onboarding = businessContext.business === Business.TOLVA ? MedicaidOnboarding : OnboardingBenefits;
  return (
    <View style={useOnboardingStyles().container} testID="onboarding.benefits">
      <Onboarding onOnboardingClose={onOnboardingClose} />
      <Button onPress={onOnboardingClose} title={content.onboarding.welcome.benefitsScreen.done} />
    </View>
  );
}

import { View } from 'react-native';

import { type Benefits, Icon } from '@core/models';
import { Link, Text } from '@ui';

import { BenefitContent } from '../BenefitContent';
import { useBenefitsSsbciKey } from './useBenefitsSsbciKey';

interface BenefitsSsbciKeyProps {
  benefitsCategoryName: Benefits.BenefitsCategoryName;
  hasSelfConfirmationDisclaimer: boolean;
}

/** The notice on a special supplemental benefit for the chronically ill. */
export function BenefitsSsbciKey({ benefitsCategoryName, hasSelfConfirmationDisclaimer }: BenefitsSsbciKeyProps) {
  const { chronicConditionsContent, content, getIconNode, navigateToCareTeam, navigateToFormsView, styles } =
    useBenefitsSsbciKey(benefitsCategoryName);
  const link = { icon: getIconNode(Icon.CHEVRON_RIGHT_ROUND), iconEnd: true, small: true };

  return (
    <View style={styles.parts.stack}>
      <Text bodySmall>{content.eligibilityDescription}</Text>
      <Text bodySmall>{content.careTeamDescription}</Text>
      {navigateToCareTeam && <Link {...link} label={content.reviewCareTeam} onPress={navigateToCareTeam} />}
      <Text bodySmall>{content.formDescription}</Text>
      {navigateToFormsView && <Link {...link} label={content.viewForms} onPress={navigateToFormsView} />}
      {hasSelfConfirmationDisclaimer && (
        <>
          <Text h5>{content.chronicConditionDescription}</Text>
          <BenefitContent content={chronicConditionsContent} />
        </>
      )}
    </View>
  );
}

/*
 * Shows the explanatory texts of the notice with two optional links among them: one to the care
 * team, one to the forms. Texts, styles and link handlers come from useBenefitsSsbciKey, which
 * picks the tracking tags from the category name. The block on chronic conditions is added last,
 * when the caller asks for the disclaimer.
 */
import { View } from 'react-native';

import type { Benefits } from '@core/models';
import { ArrowLink, Text } from '@ui';

import { BenefitContent } from '../BenefitContent';
import { useBenefitsSsbciKey } from './useBenefitsSsbciKey';

interface BenefitsSsbciKeyProps {
  benefitsCategoryName: Benefits.BenefitsCategoryName;
  /**
   * Controls the heading and the chronic conditions content at the end; the texts and links above
   * don't depend on it.
   */
  hasSelfConfirmationDisclaimer: boolean;
}

/** The notice on a special supplemental benefit for the chronically ill. */
export function BenefitsSsbciKey({ benefitsCategoryName, hasSelfConfirmationDisclaimer }: BenefitsSsbciKeyProps) {
  // Either handler is undefined when its destination can't be reached, and the link is then left
  // out instead of being shown dead.
  const { chronicConditionsContent, content, navigateToCareTeam, navigateToFormsView, styles } =
    useBenefitsSsbciKey(benefitsCategoryName);

  return (
    <View style={styles.parts.stack}>
      <Text bodySmall>{content.eligibilityDescription}</Text>
      <Text bodySmall>{content.careTeamDescription}</Text>
      {navigateToCareTeam && <ArrowLink small label={content.reviewCareTeam} onPress={navigateToCareTeam} />}
      <Text bodySmall>{content.formDescription}</Text>
      {navigateToFormsView && <ArrowLink small label={content.viewForms} onPress={navigateToFormsView} />}
      {hasSelfConfirmationDisclaimer && (
        <>
          <Text h5>{content.chronicConditionDescription}</Text>
          <BenefitContent content={chronicConditionsContent} />
        </>
      )}
    </View>
  );
}

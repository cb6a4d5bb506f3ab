import { View } from 'react-native';

import { AppUrl, Benefits, Icon } from '@core/models';
import { Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import { BenefitContent } from '../BenefitContent';

const { ACTIONS } = BENEFITS_TAGS;

const supplementalTags = {
  careTeam: ACTIONS.BENEFITS_SUPPLEMENTAL_REVIEW_CARE_TEAM,
  forms: ACTIONS.BENEFITS_SUPPLEMENTAL_VIEW_FORMS_LINK,
};
const essentialTags = {
  careTeam: ACTIONS.EVERYDAY_EXTRA_BENEFIT_DETAIL_REVIEW_CARE_TEAM,
  forms: ACTIONS.EVERYDAY_EXTRA_BENEFIT_DETAIL_VIEW_FORMS_LINK,
};

interface BenefitsSsbciKeyProps {
  benefitsCategoryName: Benefits.BenefitsCategoryName;
  hasSelfConfirmationDisclaimer: boolean;
}

/** The notice on a special supplemental benefit for the chronically ill. */
export function BenefitsSsbciKey({ benefitsCategoryName, hasSelfConfirmationDisclaimer }: BenefitsSsbciKeyProps) {
  const {
    content: { benefitsSsbciKey: content, chronicConditionsContent },
    getIconNode,
    metrics,
    navigationHandler,
    styles,
  } = useBenefitsContextOnly();
  const tags =
    benefitsCategoryName === Benefits.BenefitsCategoryName.ESSENTIAL_BENEFITS ? essentialTags : supplementalTags;

  function link(label: string, action: AppUrl, tag: string) {
    const onPress = () => {
      metrics.trackAction(tag);
      navigationHandler.linkTo({ action });
    };
    return (
      navigationHandler.canLinkTo(action) && (
        <Link iconEnd small icon={getIconNode(Icon.CHEVRON_RIGHT_ROUND)} label={label} onPress={onPress} />
      )
    );
  }

  return (
    <View style={styles.parts.stack}>
      <Text bodySmall>{content.eligibilityDescription}</Text>
      <Text bodySmall>{content.careTeamDescription}</Text>
      {link(content.reviewCareTeam, AppUrl.CARE_TEAM, tags.careTeam)}
      <Text bodySmall>{content.formDescription}</Text>
      {link(content.viewForms, AppUrl.FORMS, tags.forms)}
      {hasSelfConfirmationDisclaimer && (
        <>
          <Text h5>{content.chronicConditionDescription}</Text>
          <BenefitContent content={chronicConditionsContent} />
        </>
      )}
    </View>
  );
}

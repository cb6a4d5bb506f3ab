import { getMbrUid } from '@core/models';
import { InlineAlert, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { getCourtesyParts } from '../../utils/coverage/courtesy';
import { isSubscriber } from '../../utils/coverage/dentalIndicators';
import { BenefitContent } from '../BenefitContent';
import { CourtesyLink } from './CourtesyLink';

export function DentalCourtesyLink({ coverage }: { coverage: SelectedCoverage }) {
  const { content, metrics, state, styles } = useBenefitsContextOnly();
  const { dentalCourtesyContent: texts, dentalCourtesyLinks, dentaQuestContent } = content.dentalCourtesy;
  const { showDentalUnavailableMessage, showDentaQuestContent, showSurnelDentalLinks } = getCourtesyParts(coverage);
  const { planSummary } = coverage;

  return (
    <>
      {showDentalUnavailableMessage && (
        <InlineAlert styles={styles.parts.alert}>
          <Text bodySmall testID="benefits.benifitSummary.dentalUnavailable">
            {texts.dentalUnavailable}
          </Text>
        </InlineAlert>
      )}
      {showSurnelDentalLinks &&
        (isSubscriber([planSummary], getMbrUid(state.memberContext)) ? (
          <CourtesyLink
            linkText={texts.linkText}
            linkUrl={planSummary.brand && dentalCourtesyLinks[planSummary.brand.code]}
            onCourtesyLinkPress={() => metrics.trackAction(BENEFITS_TAGS.ACTIONS.VIEW_DENTAL_BENEFIT_INFORMATION)}
          />
        ) : (
          <InlineAlert type="info">{texts.surnelDentalUnavailable}</InlineAlert>
        ))}
      {showDentaQuestContent && <BenefitContent content={dentaQuestContent} />}
    </>
  );
}

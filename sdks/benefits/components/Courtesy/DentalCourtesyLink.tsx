/*
 * Shows the dental notices and vendor links that apply to a coverage. The hook supplies the flags,
 * texts and address, and this component maps them to elements. The flags are tested separately, so
 * the blocks do not exclude one another here.
 */
import { InlineAlert, Text } from '@ui';

import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitContent } from '../BenefitContent';
import { CourtesyLink } from './CourtesyLink';
import { useDentalCourtesyLink } from './useDentalCourtesyLink';

export function DentalCourtesyLink({ coverage }: { coverage: SelectedCoverage }) {
  const {
    dentaQuestContent,
    isSubscriber,
    onCourtesyLinkPress,
    showDentalUnavailableMessage,
    showDentaQuestContent,
    showSurnelDentalLinks,
    styles,
    surnelUrlLink,
    texts,
  } = useDentalCourtesyLink(coverage);

  // Within the Surnel block, the subscriber gets the link and other members get a message that it
  // is unavailable to them. When the brand has no address, CourtesyLink shows the link text as a
  // message instead.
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
        (isSubscriber ? (
          <CourtesyLink linkText={texts.linkText} linkUrl={surnelUrlLink} onCourtesyLinkPress={onCourtesyLinkPress} />
        ) : (
          <InlineAlert type="info">{texts.surnelDentalUnavailable}</InlineAlert>
        ))}
      {showDentaQuestContent && <BenefitContent content={dentaQuestContent} />}
    </>
  );
}

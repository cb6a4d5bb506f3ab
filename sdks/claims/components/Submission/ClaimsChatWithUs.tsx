/*
 * Offers a chat through a link set inside a sentence.
 */
import { formatLabelJsx } from '@core/format';
import { EmbeddedLinkTextWrapper } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsFeatures } from '../../contract';
import { useClaimsChatbotNavigation } from '../../hooks/useClaimsChatbotNavigation';
import { InlineLink } from '../InlineLink';

export function ClaimsChatWithUs() {
  const { content, features, styles } = useClaimsContextOnly();
  const { canChat, navigateToClaimsChatBot } = useClaimsChatbotNavigation();
  // Both the ability to chat and the feature are required; if either is lacking, the whole note
  // disappears, not just its link.
  if (!canChat || !features.isEnabled(ClaimsFeatures.CLAIMS_MISSING_INFORMATION_LIVECHAT)) return null;

  const chatWithUsLink = (
    <InlineLink label={content.claimsChatWithUs.chatWithUsLink} onPress={navigateToClaimsChatBot} />
  );
  // The link fills the chatWithUsLink placeholder of the note. The wrapper gets the same handler
  // as the link, so the two must be changed together.
  return (
    <EmbeddedLinkTextWrapper bodySmall onPress={navigateToClaimsChatBot} style={styles.submissionOutcome.infoText}>
      {formatLabelJsx(content.claimsChatWithUs.chatNote, { chatWithUsLink })}
    </EmbeddedLinkTextWrapper>
  );
}

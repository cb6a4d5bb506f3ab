import { formatLabelJsx } from '@core/format';
import { EmbeddedLinkTextWrapper, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsFeatures } from '../../contract';
import { useClaimsChatbotNavigation } from '../../hooks/useClaimsChatbotNavigation';

export function ClaimsChatWithUs() {
  const { content, features, styles } = useClaimsContextOnly();
  const { canChat, navigateToClaimsChatBot } = useClaimsChatbotNavigation();
  if (!canChat || !features.isEnabled(ClaimsFeatures.CLAIMS_MISSING_INFORMATION_LIVECHAT)) return null;

  const chatWithUsLink = (
    <Text onPress={navigateToClaimsChatBot} role="link" style={styles.submissionStep.noteLink}>
      {content.claimsChatWithUs.chatWithUsLink}
    </Text>
  );
  return (
    <EmbeddedLinkTextWrapper bodySmall onPress={navigateToClaimsChatBot} style={styles.submissionOutcome.infoText}>
      {formatLabelJsx(content.claimsChatWithUs.chatNote, { chatWithUsLink })}
    </EmbeddedLinkTextWrapper>
  );
}

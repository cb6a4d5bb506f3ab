/*
 * Lists claims one below the other in a single container, each with its provider, date, status,
 * amount owed and ways to learn more. Claim leaves out the lines it has no data for, and it shows
 * the link to the details only when canFollowTag accepts the address. The block's analytics tag is
 * handed down to each claim as a fallback.
 */
import { View } from 'react-native';

import { formatAmount, formatDate, formatLabel } from '@core/format';
import { ArrowLink, Tag, Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatClaim, InlineClaimsBlock } from '../../services/types';
import { GeneralInfoLink } from './GeneralInfoLink';

function Claim({ adobeTag, claim }: { adobeTag?: string; claim: ChatClaim }) {
  const { canFollowTag, content, metrics, styles: allStyles, tagNavigation } = useChatbotContextOnly();
  const { styles } = allStyles.blockKit.inlineClaim;
  const labels = content.blockKit.inlineClaims;
  const { claimDetailsUrl, claimDetailsUrlParams, claimStartDate, claimStatus, memberResponsibilityAmount } = claim;

  function onDetailsPress(): void {
    // The tag of the claim itself comes before that of the block. With neither, the press goes
    // untracked but still navigates.
    const tag = claimDetailsUrlParams.adobetag ?? adobeTag;
    if (tag) metrics.trackAction(tag);
    void tagNavigation(claimDetailsUrl, claimDetailsUrlParams);
  }

  // An amount of 0 is shown, as it tells the member that nothing is owed, whereas a missing amount
  // hides the line. A start date that formatDate turns into nothing is shown as it was received.
  return (
    <>
      <Text role="heading" style={styles.title}>
        {claim.providerName}
      </Text>
      <View style={styles.line}>
        {claimStartDate ? <Text style={styles.label}>{formatDate(claimStartDate) || claimStartDate}</Text> : null}
        {claimStatus ? <Tag color="info" label={claimStatus} /> : null}
      </View>
      {claim.statusDescription ? <Text style={styles.detail}>{claim.statusDescription}</Text> : null}
      {memberResponsibilityAmount || memberResponsibilityAmount === 0 ? (
        <View style={styles.line}>
          <Text style={styles.label}>{labels.responsibility}</Text>
          <Text style={styles.amount}>{formatAmount(memberResponsibilityAmount)}</Text>
        </View>
      ) : null}
      <GeneralInfoLink about={claim.providerName} info={claim.deniedReasonCodes} />
      {canFollowTag(claimDetailsUrl) && (
        <ArrowLink
          accessibilityLabel={formatLabel(labels.detailsOf, { number: claim.claimNumber })}
          label={labels.details}
          onPress={onDetailsPress}
        />
      )}
    </>
  );
}

export function InlineClaims({ block: { adobeTag, claims } }: { block: InlineClaimsBlock }) {
  const { styles } = useChatbotContextOnly().styles.blockKit.inlineClaim;
  // The index stands in as key for a claim without a claimUid. The divider is skipped for the
  // first claim, so it appears only between claims.
  return (
    <View style={styles.container} testID="chatbot.blockkit.inlineClaims">
      {claims.map((claim, index) => (
        <View key={claim.claimUid ?? index} style={[styles.claim, index > 0 && styles.divider]}>
          <Claim adobeTag={adobeTag} claim={claim} />
        </View>
      ))}
    </View>
  );
}

import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { AppUrl } from '@core/models';
import { ContentRenderer, Link } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { useClaimsContext } from '../../ClaimsContext';
import { type ClaimReportEntry, HyperlinkNavigation, Screen } from '../../contract';

const DESTINATIONS = new Map<string, AppUrl>([
  [HyperlinkNavigation.CLAIMS_FORM, AppUrl.SUBMIT_CLAIMS],
  [HyperlinkNavigation.CLAIMS_HISTORY, AppUrl.CLAIMS_LANDING],
  [HyperlinkNavigation.CONTACTS_US, AppUrl.CONTACT_US],
]);

/** One entry of a submission's report: the claim that it became, and how that stands. */
export function ClaimNote({ entry, isGrendal }: { entry: ClaimReportEntry; isGrendal?: boolean }) {
  const { content, navigation, navigationHandler, styles } = useClaimsContext();
  const { claimId, showDeepLink, statusDescription } = entry;
  const { claimLink, grendalClaimHistoryDescription, grendalClaimSubmissionMessage } = content.viewOnlineClaims;
  const claimNumber = showDeepLink ? claimId : undefined;

  function onLinkPress(url: string) {
    const action = DESTINATIONS.get(url);
    if (action) navigationHandler.linkTo({ action });
    else handleLinkNavigation(url);
  }

  return (
    <View>
      {isGrendal ? (
        <ContentRenderer
          content={claimNumber ? grendalClaimHistoryDescription : grendalClaimSubmissionMessage}
          noScrollView
          styles={{ container: styles.submissionStep.flush }}
        />
      ) : (
        <MarkdownRenderer
          html={statusDescription}
          onLinkPress={onLinkPress}
          renderOptions={{ bodyPreset: 'bodySmall' }}
        />
      )}
      {claimNumber ? (
        <Link
          label={claimLink + claimNumber}
          onPress={() => navigation.navigate(Screen.CLAIM_DETAILS, { claimNumber })}
        />
      ) : null}
    </View>
  );
}

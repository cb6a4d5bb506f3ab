/*
 * Shows the international claim notice with its way onward, a way back and a chat, and handles the
 * links itself. A feature flag decides between downloading a form, whose address has to be
 * resolved first, and following the redirect address that the content already holds. Back goes to
 * the claims through `toClaims`.
 */
import { handleLinkNavigation } from '@core/device';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { ClaimsChatWithUs } from '../../components/Submission/ClaimsChatWithUs';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { CLAIMS_TAGS, ClaimsFeatures, ClaimsUrlConfig } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

export function OnlineClaimsInternational() {
  const { content, features, logger, metrics, webviewUrlProvider } = useScopedClaimsContext(
    'onlineClaimsInternationalClaim',
  );
  const { toClaims } = useSubmissionNavigation();
  const isNonKvrsGlobalClaims = features.isEnabled(ClaimsFeatures.NON_KVRS_GLOBAL_CLAIMS);

  // The press is tracked first, so it counts even if resolving fails. The `catch` ends the whole
  // chain: it logs a rejected resolve as well as an error thrown while opening the link, so
  // neither becomes an unhandled rejection.
  function onDownloadMedicalClaimFormPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIM_INTERNATIONAL_NONKVRS_CLAIM_FORM_ERROR);
    webviewUrlProvider
      .resolveUrl(ClaimsUrlConfig.NON_KVRS_MEDICAL_FORM)
      .then(({ uri }) => handleLinkNavigation(uri))
      .catch((error: unknown) => logger.error('Failed to resolve the medical claim form', { error }));
  }

  const onRedirectPress = () => handleLinkNavigation(content.redirectUrl);
  // Chosen by the same flag as the description below, which keeps the text and the button in
  // agreement.
  const wayOn = isNonKvrsGlobalClaims
    ? { onPress: onDownloadMedicalClaimFormPress, title: content.downloadForm }
    : { onPress: onRedirectPress, title: content.redirect };

  return (
    <SubmissionStep
      buttons={[
        { ...wayOn, external: true },
        { inverted: true, onPress: toClaims, title: content.backButton },
      ]}
    >
      <Outcome
        kind="attention"
        texts={[isNonKvrsGlobalClaims ? content.nonKvrsDescription : content.description]}
        title={content.title}
      >
        <ClaimsChatWithUs />
      </Outcome>
    </SubmissionStep>
  );
}

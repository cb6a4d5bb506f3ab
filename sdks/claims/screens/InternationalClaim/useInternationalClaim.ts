/*
 * Provides the international claim screen with its feature flag and link handlers. Two pages are
 * resolved from URL keys through `open`; the redirect address comes ready from the content.
 */
import { handleLinkNavigation } from '@core/device';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures, ClaimsUrlConfig } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

export function useOnlineClaimsInternational() {
  const { content, features, logger, metrics, webviewUrlProvider } = useClaimsContext('onlineClaimsInternationalClaim');
  const { toClaims } = useSubmissionNavigation();

  // Nothing opens when the resolved `uri` is empty. A failed resolve is logged with its key and
  // doesn't reject, which lets the callers discard the promise with `void`.
  async function open(key: ClaimsUrlConfig) {
    try {
      const { uri } = await webviewUrlProvider.resolveUrl(key);
      if (uri) handleLinkNavigation(uri);
    } catch (error) {
      logger.error('Failed to resolve a claims page', { error, key });
    }
  }

  // Tracked before opening, so the press counts whether or not the address resolves.
  function onDownloadMedicalClaimFormPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIM_INTERNATIONAL_NONKVRS_CLAIM_FORM_ERROR);
    void open(ClaimsUrlConfig.NON_KVRS_MEDICAL_FORM);
  }

  return {
    content,
    isNonKvrsGlobalClaims: features.isEnabled(ClaimsFeatures.NON_KVRS_GLOBAL_CLAIMS),
    onBackPress: toClaims,
    onDownloadMedicalClaimFormPress,
    onRedirectPress: () => handleLinkNavigation(content.redirectUrl),
    onRequirementsPress: () => void open(ClaimsUrlConfig.NON_KVRS_CLAIM_SUBMISSION_REQUIREMENTS),
  };
}

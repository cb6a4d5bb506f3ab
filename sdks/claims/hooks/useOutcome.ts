/*
 * Gathers the navigation, the member's name and the test-kit flag for the closing screens. The
 * navigation options are passed through unchanged, so a confirmation screen can say there that it
 * is one.
 */
import { getFullName, titleCaseFormat } from '@core/format';
import { AppUrl, Claims } from '@core/models';

import { useClaimsContextOnly } from '../ClaimsContext';
import type { ClaimDraft } from '../contract';
import { useSubmissionNavigation } from './useSubmissionNavigation';
import { useIsTestKitFlow } from './useTestKitCheck';

/** What the screens at the end of a submission have in common. */
export function useOutcome(claimDraft?: ClaimDraft, options?: Parameters<typeof useSubmissionNavigation>[0]) {
  // A draft passed in takes precedence over the held one, which may already belong to the next
  // claim.
  const { navigationHandler, state } = useClaimsContextOnly();
  return {
    ...useSubmissionNavigation(options),
    fullName: titleCaseFormat(getFullName((claimDraft ?? state.claimDraft).memberInfo)),
    isTestKitFlow: useIsTestKitFlow(),
    lastStep: Claims.OnlineClaimsSubmissionFormSteps.MEDICAL,
    toOtherInsurance: () => navigationHandler.linkTo({ action: AppUrl.ADDITIONAL_INSURANCE_POLICIES }),
  };
}

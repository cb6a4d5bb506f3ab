/*
 * Joins the submission's navigation with the member's name, the test kit flag and a link to other
 * insurance policies. The name comes from the draft in the state, so it follows that draft when it
 * is replaced.
 */
import { titleCaseFormat } from '@core/format';
import { AppUrl, Claims } from '@core/models';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useIsTestKitFlow } from '../../hooks/useTestKitCheck';
import { getFullName } from '../../utils/format';

/** What the screens at the end of a submission have in common. */
export function useOutcome() {
  const { navigationHandler, state } = useClaimsContextOnly();
  return {
    ...useSubmissionNavigation(),
    fullName: titleCaseFormat(getFullName(state.claimDraft.memberInfo)),
    isTestKitFlow: useIsTestKitFlow(),
    lastStep: Claims.OnlineClaimsSubmissionFormSteps.MEDICAL,
    toOtherInsurance: () => navigationHandler.linkTo({ action: AppUrl.ADDITIONAL_INSURANCE_POLICIES }),
  };
}

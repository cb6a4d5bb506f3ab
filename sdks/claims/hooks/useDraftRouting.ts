/*
 * Decides which screen a claim draft opens. Findings, meaning the kind of claim and its warnings,
 * take precedence over the route a caller supplies as a fallback, which routeByStatus or
 * reviewRoute can provide. The functions outside the hook are pure, and the hook adds the feature
 * check and the navigation.
 */
import { Claims } from '@core/models';

import { useClaimsContext } from '../ClaimsContext';
import { type ClaimDraft, ClaimsFeatures, type ClaimsParamList, Screen } from '../contract';

const { ClaimDraftStatusCode: Status, WarningCode } = Claims;

/**
 * A union with one name and params pair per screen, so a route can't combine one screen with the
 * params of another.
 */
type Route = { [Name in Screen]: [name: Name, params: ClaimsParamList[Name]] }[Screen];

const ADDITIONAL_INFO: Route = [Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO, undefined];

/** The step in which the member checks what was read. */
export function reviewRoute(isTestKit: boolean): Route {
  return isTestKit
    ? [Screen.ONLINE_CLAIM_SUBMISSION_COVID_RECEIPT, undefined]
    : [Screen.ONLINE_CLAIM_SUBMISSION_MEDICAL_CLAIM_INFORMATION, undefined];
}

/**
 * A status not named here gives no route, for example while validation is in progress.
 */
export function routeByStatus({ extractDataFlags, status }: ClaimDraft): Route | undefined {
  if (status === Status.MEMBER_SUBMISSION) return reviewRoute(extractDataFlags?.covidClaim === true);
  return status === Status.INITIAL_SUBMISSION || status === Status.FAILED_EXTRACTION ? ADDITIONAL_INFO : undefined;
}

/** Where a draft must go because of its kind or its warnings, if anywhere. */
export function routeByFindings(draft: ClaimDraft, hasEquipmentForm: boolean): Route | undefined {
  const { extractDataFlags: flags = {}, submissionId = '' } = draft;
  const hasNoForm =
    (flags.durableMedicalEquipmentIndicator && !hasEquipmentForm) ||
    flags.facilityClaimIndicator ||
    (flags.internationalMedicalBill && flags.dovrelClaimIndicator);
  // This must come before the warnings: a facility claim that also has a name mismatch goes to the
  // additional information step, not to the name correction.
  if (hasNoForm) return ADDITIONAL_INFO;

  const scenarios = draft.warnings?.scenarios ?? [];
  const [first] = scenarios;
  // Missing and empty scenario lists both end here, which leaves the choice to the fallback.
  if (!first) return undefined;
  // An international claim counts in any position, whereas a name mismatch counts only in the
  // first. With FUTURE_DATE before PATIENT_NAME_MISMATCH, the general screen opens with
  // FUTURE_DATE as its error code.
  if (scenarios.some(({ code }) => code === WarningCode.INTERNATIONAL_CLAIM)) {
    return [Screen.ONLINE_CLAIM_SUBMISSION_INTERNATIONAL, undefined];
  }
  if (first.code === WarningCode.PATIENT_NAME_MISMATCH) {
    return [Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO, { submissionId }];
  }
  const params = { errorCode: first.code, missingFields: first.missingFields };
  return [Screen.ONLINE_CLAIM_SUBMISSION_MISSING_INFORMATION, params];
}

/** Gives the action that takes a draft on, or nothing when it has nowhere to go. */
export function useDraftRouting() {
  const { features, navigation } = useClaimsContext();
  return (draft: ClaimDraft, otherwise: Route | undefined) => {
    const route = routeByFindings(draft, features.isEnabled(ClaimsFeatures.CLAIMS_SUBMISSION_DME)) ?? otherwise;
    // Callers get undefined, not an action that does nothing, so they can tell that there is
    // nothing to open.
    return route && (() => navigation.navigate(...route));
  };
}

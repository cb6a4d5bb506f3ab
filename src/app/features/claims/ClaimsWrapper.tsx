import { ClaimsNavigator, NavigatorWithoutLanding } from '@sdks/claims';

/** The claims tab. Its context is the shared one, so a claim in progress outlives a visit to another tab. */
export function ClaimsWrapper() {
  return <ClaimsNavigator />;
}

export function ClaimSubmissionWrapper() {
  return <NavigatorWithoutLanding />;
}

/**
 * Maps the ids of events on the claims screens to the names they are reported under. Several ids
 * can share a name: `claims-click` on the mobile landing and `nav-ClaimsSummary-click` in the side
 * navigation both become `claims.list.open`, which `opens` builds from `list`. The table is spread
 * first into `analyticsMapping`, so an equal key in the EOB or submission table would replace the
 * entry here.
 */
const opens = (screen: string) => `claims.${screen}.open`;

/** The list of claims, their details, and the ways between the areas. */
export const claimsEvents = {
  'claims.claimsLandingMobile.root': 'claims.landing',
  'claims.claimsLandingMobile.back-arrow-click': 'claims.landing.back',
  'claims.claimsLandingMobile.claims-click': opens('list'),
  'claims.claimsLandingMobile.contact-us-click': opens('contactUs'),
  'claims.claimsLandingMobile.eob-center-click': opens('eobCenter'),
  'claims.claimsLandingMobile.forms-click': opens('forms'),
  'claims.claimsLandingMobile.submission-center-click': opens('submission'),
  'claims.claimsLandingMobile.submitted-claims-click': opens('submittedClaims'),
  'claims.claimsSideNavigation.nav-ClaimSubmission-click': opens('submission'),
  'claims.claimsSideNavigation.nav-ClaimsEobCenter-click': opens('eobCenter'),
  'claims.claimsSideNavigation.nav-ClaimsSummary-click': opens('list'),
  'claims.claimsSideNavigation.nav-FinancialSummary-click': opens('financialSummary'),
  'claims.claimsSideNavigation.nav-resources-click': opens('resources'),
  'claims.billingTerms.root': 'claims.billingTerms',
  'claims.billingTerms.back-arrow-claim-detail-click': 'claims.billingTerms.back',
  'claims.billingTerms.back-arrow-click': 'claims.billingTerms.back',
  'claims.billingTerms.back-arrow-financial-summary-click': 'claims.billingTerms.back',
};

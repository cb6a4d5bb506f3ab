import * as claims from './claims';

/** Each component's sheet, by its key. One file for each area. */
export const styles = {
  billingTerms: claims.billingTermsStyles,
  billingTermsList: claims.billingTermsListStyles,
  claimsLandingMobile: claims.claimsLandingMobileStyles,
  claimsLayout: claims.claimsLayoutStyles,
  listItem: claims.listItemStyles,
};

/*
 * Loads the claim named by the route and derives what its page needs: status, totals, flags for
 * the optional sections and the way to the billing terms. The flags and totals are worked out anew
 * on each render from the claim and the member context, so there is no second state to keep in
 * step.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Business, Claims, getFinancialSummary, type MemberContext } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useClaimsContext } from '../../ClaimsContext';
import { getFinancialSummaryKeys } from '../../components/amountKeys';
import { getClaimStatus, isPharmacyClaim } from '../../components/claimFacts';
import { CLAIMS_TAGS, type ClaimsParamList, type FinancialSummary, Screen } from '../../contract';

/**
 * One address in the state is enough, whichever it is. A missing profile or an empty set of
 * addresses gives false.
 */
const livesInCalifornia = ({ profile }: MemberContext) =>
  Object.values(profile?.addresses ?? {}).some((address) => address?.state === 'CA');

export function useClaimDetails() {
  const { claimsService, content, metrics, navigation, state, styles } = useClaimsContext('claimDetails');
  const { claimNumber } = useRoute<RouteProp<ClaimsParamList, Screen.CLAIM_DETAILS>>().params;
  const [readDetails] = useAsyncResource(claimsService.getClaimDetails, { claimNumber });
  const claimDetails = readDetails();
  const { claim } = claimDetails;
  const status = getClaimStatus(claim);
  // An amount that no line tells may still be known of the claim as a whole.
  const totals: FinancialSummary = {
    ...getFinancialSummary({ servicesRendered: [claim] }),
    ...getFinancialSummary(claimDetails),
  };

  // In totals the second summary wins: with 30 known of the claim and 25 from its lines the result
  // is 25, and the 30 stays if the lines' summary has no such key.
  return {
    claimDetails,
    content,
    hasPrice: isPharmacyClaim(claim) && state.memberContext.business === Business.COMMERCIAL,
    isDenied: status === Claims.ClaimStatus.DENIED,
    isPending: status === Claims.ClaimStatus.PENDING,
    // The keys are taken from totals, so the terms screen is narrowed to the amounts of this
    // claim.
    onViewBillingTermPress() {
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.DETAIL_BILLING);
      navigation.navigate(Screen.CLAIMS_BILLING_TERMS, {
        claimTypeCode: claim.class.code,
        financialSummaryKeys: getFinancialSummaryKeys(totals),
      });
    },
    showsCaliforniaNotice: claim.isSensitive === true && livesInCalifornia(state.memberContext),
    styles,
    totals,
  };
}

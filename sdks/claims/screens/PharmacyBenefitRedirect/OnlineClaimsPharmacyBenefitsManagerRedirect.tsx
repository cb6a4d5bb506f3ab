/*
 * Tells the member that the receipt belongs with the pharmacy benefit, as an error outcome with
 * two ways out: to the claims or back to the previous screen. It reads and changes no draft.
 */
import { useScopedClaimsContext } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

/**
 * Shared by the two buttons. The header's id begins with "claims", not "claim", so it is written
 * out in full and not built from this.
 */
const TEST_ID = 'claim.onlineClaimsPharmacyBenefitsManager';

export function OnlineClaimsPharmacyBenefitsManagerRedirect() {
  const { content, navigation } = useScopedClaimsContext('onlineClaimsPharmacyBenefitsManagerRedirect');
  const { toClaims } = useSubmissionNavigation();
  return (
    <SubmissionStep
      buttons={[
        { onPress: toClaims, testID: `${TEST_ID}.onClaimPress`, title: content.backToClaims },
        {
          inverted: true,
          onPress: () => navigation.goBack(),
          testID: `${TEST_ID}.previousButton`,
          title: content.previousButtonTitle,
        },
      ]}
      headerTestID="claims.onlineClaimsPharmacyBenefitsManager.headerTitle"
      title={content.headerTitle}
    >
      <Outcome
        kind="error"
        texts={[content.homeTestReceiptSubTitle, content.pharmacyBenefit]}
        title={content.homeTestReceiptHeader}
      />
    </SubmissionStep>
  );
}

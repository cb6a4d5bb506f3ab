/*
 * A plain notice about the pharmacy benefit for a home test receipt: its texts come from the
 * content, and its two buttons just navigate.
 */
import { useClaimsContext } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

export function OnlineClaimsPharmacyBenefitsManagerRedirect() {
  // The key picks the part of the content this screen shows, while `navigation` comes from the
  // same call.
  const { content, navigation } = useClaimsContext('onlineClaimsPharmacyBenefitsManagerRedirect');
  const { toClaims } = useSubmissionNavigation();
  return (
    <SubmissionStep
      buttons={[
        {
          onPress: toClaims,
          testID: 'claim.onlineClaimsPharmacyBenefitsManager.onClaimPress',
          title: content.backToClaims,
        },
        {
          inverted: true,
          // Steps back a single screen, so where it leads depends on the screen that opened this
          // one, unlike the main button, which goes to the claims.
          onPress: () => navigation.goBack(),
          testID: 'claim.onlineClaimsPharmacyBenefitsManager.previousButton',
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

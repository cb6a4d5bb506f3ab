/*
 * Tells the member that the claim was submitted and offers two ways on: another claim or the
 * submitted claims. The texts and both handlers come from the hook, so this component only lays
 * them out.
 */
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useOnlineSupplementalBenefitClaimsSubmissionConfirmation } from './useSupplementalConfirmation';

export function OnlineSupplementalBenefitClaimsSubmissionConfirmation() {
  const { onSubmitAnotherClaimPress, onViewMemberSubmittedClaimPress, texts } =
    useOnlineSupplementalBenefitClaimsSubmissionConfirmation();

  return (
    <SubmissionStep
      buttons={[
        { onPress: onSubmitAnotherClaimPress, title: texts.submitAnotherClaim },
        { inverted: true, onPress: onViewMemberSubmittedClaimPress, title: texts.viewHistoryPage },
      ]}
    >
      <Outcome kind="success" texts={[texts.description]} title={texts.subTitle} />
    </SubmissionStep>
  );
}

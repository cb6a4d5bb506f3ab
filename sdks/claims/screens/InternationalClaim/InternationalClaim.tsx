/*
 * Tells the member how to go on with an international claim, offering a button onward, one back
 * and a chat. One feature flag selects description, main button and the extra requirements button;
 * the handlers come from the hook.
 */
import { ClaimsChatWithUs } from '../../components/Submission/ClaimsChatWithUs';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useOnlineClaimsInternational } from './useInternationalClaim';

export function OnlineClaimsInternational() {
  const {
    content,
    isNonKvrsGlobalClaims,
    onBackPress,
    onDownloadMedicalClaimFormPress,
    onRedirectPress,
    onRequirementsPress,
  } = useOnlineClaimsInternational();
  // Pairs handler and title, so the button can't show one way and open the other.
  const wayOn = isNonKvrsGlobalClaims
    ? { onPress: onDownloadMedicalClaimFormPress, title: content.downloadForm }
    : { onPress: onRedirectPress, title: content.redirect };

  // With the flag off, the second entry is `false` rather than a button, leaving two: redirect and
  // back.
  return (
    <SubmissionStep
      buttons={[
        { ...wayOn, external: true },
        isNonKvrsGlobalClaims && {
          external: true,
          inverted: true,
          onPress: onRequirementsPress,
          title: content.requirements,
        },
        { inverted: true, onPress: onBackPress, title: content.backButton },
      ]}
    >
      <Outcome
        kind="attention"
        texts={[isNonKvrsGlobalClaims ? content.nonKvrsDescription : content.description]}
        title={content.title}
      >
        <ClaimsChatWithUs />
      </Outcome>
    </SubmissionStep>
  );
}

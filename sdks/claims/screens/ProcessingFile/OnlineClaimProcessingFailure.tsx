/*
 * Shown in place of the processing step when the file could not be processed. The member can send
 * a file again, which clears the attachment and upload steps and goes back, or cancel the
 * submission.
 */
import { getFullName, titleCaseFormat } from '@core/format';

import { useClaimsContext } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { steps } from '../../utils/formSteps';

export function OnlineClaimProcessingFailure() {
  const { content, navigation, state } = useClaimsContext('onlineClaimProcessingFailure');
  const { cancel } = useSubmissionNavigation();

  /** Past the attach step, so that it starts again without the unreadable file. */
  function resubmit() {
    steps.attachments.empty(state.form);
    steps.upload.empty(state.form);
    // Takes two screens off the stack: from A, B, C, D it returns to B. This component is drawn
    // inside the processing screen and is no screen of its own, so that screen is the first of the
    // two.
    navigation.pop(2);
  }

  return (
    <SubmissionStep
      buttons={[
        { onPress: resubmit, title: content.resubmitButton },
        { inverted: true, onPress: cancel, title: content.cancelButton },
      ]}
      headerTestID="claims.onlineClaimProcessingFailure.headerTitle"
      subtitle={titleCaseFormat(getFullName(state.memberContext.profile))}
      title={content.title}
    >
      <Outcome kind="attention" texts={[content.infoDescription]} title={content.infoTitle} />
    </SubmissionStep>
  );
}

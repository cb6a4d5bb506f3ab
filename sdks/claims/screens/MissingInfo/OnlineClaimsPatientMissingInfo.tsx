/*
 * Shows the patient missing info step, where the button and the document link both delete the
 * draft through the same `deleteDraft`. While that runs, the button shows as loading and the link
 * is disabled, so that the link can't start a second deletion. An error from it is shown with the
 * step until it is dismissed.
 */
import { Icon } from '@core/models';
import { Link } from '@ui';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/submission/SubmissionStep';
import { Screen } from '../../contract';
import { useDeleteDraft } from '../../hooks/useDeleteDraft';
import { useParams } from '../../navigation/useParams';

const TEST_ID = 'claims.onlineClaimsPatientInfo';

export function OnlineClaimsPatientMissingInfo() {
  const { content, getIconNode } = useScopedClaimsContext('onlineClaimsSubmissionPatientMissingInfo');
  // The id comes with the navigation, not from the draft in the state, so the screen has to be
  // opened with it.
  const { submissionId } = useParams(Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO);
  const { apiError, deleteDraft, isLoading, onErrorAlertDismiss } = useDeleteDraft(submissionId);
  return (
    <SubmissionStep
      buttons={[
        { loading: isLoading, onPress: deleteDraft, testID: `${TEST_ID}.nextButton`, title: content.backButton },
      ]}
      description={content.subtitle}
      error={apiError && { ...content.apiError, onDismiss: onErrorAlertDismiss }}
      headerTestID={`${TEST_ID}.title`}
      title={content.title}
    >
      <Link
        disabled={isLoading}
        icon={getIconNode(Icon.CHEVRON_RIGHT_ROUND)}
        iconEnd
        label={content.documentLink}
        onPress={deleteDraft}
        testID={`${TEST_ID}.documentLink`}
      />
    </SubmissionStep>
  );
}

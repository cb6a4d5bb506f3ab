/*
 * Presents missing patient information as an outcome that needs attention, with a button and a
 * link that both end in deleting the draft. The id of that draft arrives in the route's params,
 * and useDeleteDraft supplies the action, its loading flag and its error.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { ArrowLink } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import type { ClaimsParamList, Screen } from '../../contract';
import { useDeleteDraft } from '../../hooks/useDeleteDraft';

export function OnlineClaimsPatientMissingInfo() {
  const { content } = useClaimsContext('onlineClaimsSubmissionPatientMissingInfo');
  // A second call, because the texts and the styles sit under different keys of the context.
  const { styles } = useClaimsContext('submissionStep');
  // The type argument informs the compiler and checks nothing at run time, so whoever navigates
  // here must pass `submissionId`.
  const { submissionId } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_MISSING_INFO>>().params;
  const { apiError, deleteDraft, isLoading, onErrorAlertDismiss } = useDeleteDraft(submissionId);
  return (
    <SubmissionStep
      buttons={[
        {
          loading: isLoading,
          onPress: deleteDraft,
          testID: 'claims.onlineClaimsPatientInfo.nextButton',
          title: content.backButton,
        },
      ]}
      error={apiError && { ...content.apiError, onDismiss: onErrorAlertDismiss }}
    >
      <Outcome
        kind="attention"
        testID="claims.onlineClaimsPatientInfo"
        texts={[content.subtitle]}
        title={content.title}
      />
      <View style={styles.cancelLink}>
        <ArrowLink
          disabled={isLoading}
          label={content.documentLink}
          onPress={deleteDraft}
          testID="claims.onlineClaimsPatientInfo.documentLink"
        />
      </View>
    </SubmissionStep>
  );
}

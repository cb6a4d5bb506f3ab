import { View } from 'react-native';

import { Icon } from '@core/models';
import { CTACard, Link } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ExampleBillLink } from '../../components/Submission/ExampleBillLink';
import { RequiredDocuments } from '../../components/Submission/RequiredDocuments';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useIsTestKitFlow } from '../../hooks/useTestKitCheck';

export function OnlineClaimDocumentVerification() {
  const { content, getIconNode, navigation, styles } = useClaimsContext();
  const { cancel } = useSubmissionNavigation();
  const isTestKitFlow = useIsTestKitFlow();
  const texts = content.onlineClaimDocumentVerification;

  // A test kit is claimed for the signed-in member.
  const onNextPress = () =>
    navigation.navigate(
      isTestKitFlow ? Screen.ONLINE_CLAIM_SUBMISSION_ATTACH_FILE : Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_SELECTION,
    );

  return (
    <SubmissionStep
      buttons={[{ onPress: onNextPress, title: content.claimForm.next }]}
      cancel={{ onPress: cancel }}
      title={texts.title}
    >
      <RequiredDocuments />
      <View style={styles.submissionStep.links}>
        <ExampleBillLink />
        <Link
          icon={getIconNode(Icon.MESSAGE)}
          label={texts.emailList}
          onPress={() => navigation.navigate(Screen.EMAIL_DOCUMENTS)}
        />
      </View>
      {!isTestKitFlow && (
        <CTACard
          icon={getIconNode(Icon.MARKER)}
          onPress={() => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_INTERNATIONAL)}
          subtitle={texts.internationalLink}
          title={texts.internationalTitle}
        />
      )}
    </SubmissionStep>
  );
}

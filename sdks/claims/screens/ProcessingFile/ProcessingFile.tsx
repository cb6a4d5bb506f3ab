/*
 * Follows the processing of an uploaded file through the `status` from useProcessingFile. A
 * failure swaps the whole step for the failure view, 'read' shows the success outcome and enables
 * the next button, and any other status shows the waiting picture with that button disabled.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Illustration, LoadingIndicator, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { ExtendedClaimProcessingInfoDrawer } from './ExtendedClaimProcessingInfoDrawer';
import { OnlineClaimProcessingFailure } from './OnlineClaimProcessingFailure';
import { useProcessingFile } from './useProcessingFile';

export function OnlineClaimsSubmissionProcessingFile() {
  const { content, getIcon, styles } = useClaimsContextOnly();
  const { drawer, onNextPress, status } = useProcessingFile();
  const texts = content.onlineClaimsSubmissionProcessingFile;
  // This return has to stay below the hook calls, since React needs the same hooks to run in the
  // same order on each render. It also leaves out the extended processing drawer.
  if (status === 'failed') return <OnlineClaimProcessingFailure />;

  return (
    <SubmissionStep buttons={[{ disabled: status !== 'read', onPress: onNextPress, title: content.claimForm.next }]}>
      {status === 'read' ? (
        <Outcome kind="success" texts={[texts.doneDescription]} title={texts.doneTitle} />
      ) : (
        <View style={[styles.submissionOutcome.container, styles.submissionStep.illustration]}>
          <Illustration icon={getIcon(Icon.PAID_BILL)} width={160} />
          <Text h2 role="heading" style={styles.submissionOutcome.infoTitle}>
            {texts.title}
          </Text>
          <Text bodySmall>{texts.description}</Text>
          <LoadingIndicator />
        </View>
      )}
      <ExtendedClaimProcessingInfoDrawer {...drawer} />
    </SubmissionStep>
  );
}

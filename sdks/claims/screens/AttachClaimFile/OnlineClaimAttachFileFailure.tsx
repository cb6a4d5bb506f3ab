/*
 * Tells the member that the upload failed, within the same first step, and offers to try again or
 * cancel. It keeps no state: the retry comes from the caller, and the texts depend on whether the
 * claim is medical or for a test kit.
 */
import type { Ref } from 'react';
import type { HostInstance } from 'react-native';

import { useClaimsContext } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useTestKitCheck } from '../../hooks/useTestKitCheck';

interface OnlineClaimAttachFileFailureProps {
  /**
   * Owned by the caller, which uses the same ref for the header of the view that this one
   * replaces.
   */
  headerRef: Ref<HostInstance>;
  onTryAgainPress: () => void;
}

export function OnlineClaimAttachFileFailure({ headerRef, onTryAgainPress }: OnlineClaimAttachFileFailureProps) {
  const { content } = useClaimsContext('onlineClaimAttachFileFailure');
  const { claimsHeader } = useTestKitCheck(content.medical, content.testKit).updatedContent;
  const { cancel } = useSubmissionNavigation();
  const buttons = [
    { onPress: onTryAgainPress, title: content.tryAgainButton },
    { inverted: true, onPress: cancel, title: content.cancelButton },
  ];

  return (
    <SubmissionStep
      buttons={buttons}
      header={claimsHeader}
      headerRef={headerRef}
      headerTestID="claims.onlineClaimsSubmissionAttachClaimFile.header"
      step={1}
    >
      <Outcome kind="attention" texts={[content.infoDescription]} title={content.infoTitle} />
    </SubmissionStep>
  );
}

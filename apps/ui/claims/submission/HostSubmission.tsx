/*
 * An empty state whose button hands the submission over to the host, along with the kind of claim.
 * Title and message depend on the form type derived from that kind.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { EmptyState, ScrollSurface } from '@microapps/ui';
import type { SubmissionType } from '@models/lib/claims';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { getFormTypeFromSubmissionType } from './formTypes';

/** Leads to the rest of the app, where all other kinds of claims are submitted. */
export function HostSubmission({ submissionType }: { submissionType: SubmissionType | undefined }) {
  const { content, styles, testId } = useClaimsMicroappContext('hostSubmission');
  const host = useNavigationHandler();
  // Undefined for a missing or unlisted kind. The message then falls back to the medical one, but
  // the title to the general `content.title`. `SpecialtyRx`, for example, gives `prescriptions`
  // for both.
  const formType = getFormTypeFromSubmissionType(submissionType);
  return (
    <ScrollSurface contentContainerStyle={styles.container}>
      <EmptyState
        button={{
          icon: 'arrow-right',
          iconRight: true,
          label: content.button,
          // Passes no `isAnswered`, unlike the selection screen once its questions have led to a
          // kind.
          onPress: () => host.navigate('claims/submission', { submissionType }),
          testID: testId`button`,
          variant: 'filled',
        }}
        icon="file-upload-outline"
        message={content.messages[formType ?? 'medical']}
        testID={testId`container`}
        title={formType ? content.titles[formType] : content.title}
      />
    </ScrollSurface>
  );
}

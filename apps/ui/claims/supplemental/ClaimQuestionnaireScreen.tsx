import { useSuspenseQuery } from '@tanstack/react-query';

import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useClaimsParams } from '../navigation';
import { claimsRpc } from '../rpc';
import { getQuestionnaireFromSubmissionType, type SupplementalClaimKind } from '../submission/formTypes';
import { HostSubmission } from '../submission/HostSubmission';
import { SupplementalClaimForm } from './SupplementalClaimForm';

function SupplementalClaim({ kind }: { kind: SupplementalClaimKind }) {
  const { getQuestionnaire } = claimsRpc.useProcedures().submission.v1;
  const { data } = useSuspenseQuery(getQuestionnaire.queryOptions({ formType: kind.formType }));
  return <SupplementalClaimForm kind={kind} questionnaire={data} />;
}

/** A link can name any kind of claim, also one without a questionnaire. */
export const ClaimQuestionnaireScreen = withClaimsLayout(function ClaimQuestionnaireScreen() {
  const { subType, submissionType = subType } = useClaimsParams<'ClaimQuestionnaire'>() ?? {};
  const kind = getQuestionnaireFromSubmissionType(subType);
  return kind ? <SupplementalClaim kind={kind} /> : <HostSubmission submissionType={submissionType} />;
});

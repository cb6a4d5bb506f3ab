/*
 * Submits a filled-in supplemental claim. The hook loads the patients while the component is
 * suspended; submitClaim then turns the answers into a request, packs it with the attached files
 * into one upload and sends that. A failure in any of these steps rejects the promise, so the
 * caller has to handle it.
 */
import { createUpload } from '@microapps/runtime';
import { useMutation, useSuspenseQuery } from '@tanstack/react-query';

import type { QuestionnaireResult } from '../questionnaire/useQuestionnaireForm';
import { claimsRpc } from '../rpc';
import type { SupplementalClaimKind } from '../submission/formTypes';
import { collectFiles } from './request/collectFiles';
import { transformFormToApiRequest } from './request/transformFormToApiRequest';

/** The claim is always for the first of the patients, which is the member. */
export function useSubmitSupplementalClaim(kind: SupplementalClaimKind) {
  const { submitSupplementalClaim, supplementalPatients } = claimsRpc.useProcedures().submission.v1;
  const [selectedPatient] = useSuspenseQuery(supplementalPatients.queryOptions()).data.patient;
  const { mutateAsync } = useMutation(submitSupplementalClaim.mutationOptions());
  // Comes after the hooks, which React needs in the same order on every render. Past this line
  // there is a patient.
  if (!selectedPatient) throw new Error('There is nobody to submit a claim for.');

  return {
    selectedPatient,
    async submitClaim(result: QuestionnaireResult) {
      const request = transformFormToApiRequest(result, selectedPatient, kind);
      return mutateAsync(await createUpload(request, collectFiles(result)));
    },
  };
}

import { useSuspenseQuery } from '@tanstack/react-query';

import { claimsRpc } from '../rpc';

export const useSubmissionCenter = () =>
  useSuspenseQuery(claimsRpc.useProcedures().submission.v1.center.queryOptions()).data;

/*
 * Binds the claims procedures for calling, with mocks imported on demand.
 */
import { createRpcBinding } from '@microapps/runtime';
import { claimsProcedures } from '@models/lib/procedures';

export const claimsRpc = createRpcBinding(claimsProcedures, {
  getMocks: async () => (await import('./mocks')).claimsMocks,
});

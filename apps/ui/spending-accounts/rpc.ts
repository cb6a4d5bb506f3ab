/*
 * Binds the spending accounts procedures to the runtime.
 */
import { createRpcBinding } from '@microapps/runtime';
import { spendingAccountsProcedures } from '@models/lib/procedures';

export const spendingAccountsRpc = createRpcBinding(spendingAccountsProcedures, {
  // The dynamic import loads the mocks when they are asked for, not with this module.
  getMocks: async () => (await import('./mocks')).spendingAccountsMocks,
});

import { createRpcBinding } from '@microapps/runtime';
import { idcardProcedures, idcardPublicProcedures } from '@models/lib/procedures';

export const idCardRpc = createRpcBinding(idcardProcedures, {
  getMocks: async () => (await import('./mocks')).idCardMocks,
});

/** Before login, where only flags and texts can be asked for. */
export const savedIdCardRpc = createRpcBinding(idcardPublicProcedures, { isPublic: true });

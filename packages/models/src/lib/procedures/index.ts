export { authenticationProcedures } from './authentication';
export { claimsProcedures, MAX_EOB_EMAIL_ADDRESSES } from './claims';
export { type RemoteConfiguration, RemoteConfigurationSchema } from './configuration';
export { idcardProcedures, idcardPublicProcedures, MAX_ID_CARD_EMAIL_ADDRESSES } from './idcard';
export { type Procedure, type ProcedureTable, mutation, query } from './procedure';
export type { RouterOf } from './RouterOf';
export { spendingAccountsProcedures } from './spendingAccounts';
export { procedures } from './table';
export type { LogEntry } from './utility';

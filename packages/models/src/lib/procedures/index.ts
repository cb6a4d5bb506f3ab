export { authenticationProcedures } from './authentication';
export { claimsProcedures } from './claims';
export { type RemoteConfiguration, RemoteConfigurationSchema } from './configuration';
export { idcardProcedures, idcardPublicProcedures } from './idcard';
export { type Procedure, type ProcedureTable, mutation, query } from './procedure';
export type { RouterOf } from './RouterOf';
export { spendingAccountsProcedures } from './spendingAccounts';
export type { LogEntry } from './utility';

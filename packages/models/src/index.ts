// Every area under its own name, for the services behind the micro apps. An app imports the areas that it needs.
export * as authentication from './lib/authentication';
export * as benefits from './lib/benefits';
export * as claims from './lib/claims';
export * as cms from './lib/cms';
export * as common from './lib/common';
export * as frontend from './lib/frontend';
export * as idcard from './lib/idcard';
export * as member from './lib/member';
export * as pharmacy from './lib/pharmacy';
export * as profile from './lib/profile';
export * as reroraro from './lib/reroraro';
export * as spendingAccounts from './lib/spending-accounts';
export * as tenantManager from './lib/tenant-manager';
export type * as utility from './lib/utility';

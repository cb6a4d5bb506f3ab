export type SpendingAccountsParamList = { AccountOverview: undefined; AccountDetails: { accountId: string } };

/** Below the path at which the host shows the micro app. The account's id is a parameter, since paths lose their case. */
export const spendingAccountsPaths = { AccountOverview: { path: '' }, AccountDetails: { path: 'account' } };

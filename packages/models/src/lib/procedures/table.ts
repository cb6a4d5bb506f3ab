import { authenticationProcedures } from './authentication';
import { claimsProcedures } from './claims';
import { idcardProcedures } from './idcard';
import { spendingAccountsProcedures } from './spendingAccounts';

/** Every procedure of every micro app, for whoever serves them. An app imports only its own. */
export const procedures = {
  ...authenticationProcedures,
  ...claimsProcedures,
  ...idcardProcedures,
  ...spendingAccountsProcedures,
};

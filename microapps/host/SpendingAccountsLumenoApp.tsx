/*
 * Mounts the spending accounts micro app behind the shared sign-on, with the usual error texts.
 */
import { SpendingAccountsMicroApp } from '@apps/spending-accounts';
import { MicroAppName } from '@models/lib/common';

import { LumenoApp } from './LumenoApp';

export const SpendingAccountsLumenoApp = () => (
  <LumenoApp MicroApp={SpendingAccountsMicroApp} microAppType={MicroAppName.SPENDING_ACCOUNTS} />
);

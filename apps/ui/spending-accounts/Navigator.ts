/*
 * Sets up the stack of the two spending accounts screens, with the overview as the landing screen
 * and the same maintenance flag on both.
 */
import { createMicroAppStack } from '@microapps/shell';
import { Feature } from '@models/lib/spending-accounts';

import type { SpendingAccountsParamList } from './paths';
import { AccountDetailsScreen } from './screens/AccountDetailsScreen';
import { AccountOverviewScreen } from './screens/AccountOverviewScreen';
import { useSpendingAccountsContext } from './useSpendingAccountsContext';

const maintenanceFlags = [Feature.MAINTENANCE];

/**
 * The texts come through a function because they are read with a hook, which can't run while the
 * module loads.
 */
export const Navigator = createMicroAppStack<SpendingAccountsParamList>(
  {
    AccountOverview: { getComponent: () => AccountOverviewScreen, isLanding: true, maintenanceFlags },
    AccountDetails: { getComponent: () => AccountDetailsScreen, maintenanceFlags },
  },
  () => useSpendingAccountsContext('navigator').content,
);

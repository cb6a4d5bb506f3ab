/*
 * Describes the spending accounts screen, which depends on one feature flag, and builds its link
 * paths from the micro app's own path table.
 */
import { spendingAccountsPaths } from '@apps/spending-accounts/paths';
import { SpendingAccountsLumenoApp } from '@microapps/host/SpendingAccountsLumenoApp';

import { CoreFeatures } from '@core/features';
import { AppUrl } from '@core/models';
import { mapValues } from '@core/utils';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

/**
 * Each path is put behind the app's prefix. The filter drops an empty path, so prefix 'x' gives
 * 'x/y' for 'y' and plain 'x', without a trailing slash, for none.
 */
export const spendingAccountsScreen: FeatureScreen = {
  name: ScreenNames.SPENDING_ACCOUNTS_LUMENO,
  navConfig: {
    initialRouteName: 'AccountOverview',
    screens: mapValues(spendingAccountsPaths, ({ path }) =>
      [AppUrl.LUMENO_SPENDING_ACCOUNTS, path].filter(Boolean).join('/'),
    ),
  },
  isAvailable: (enabledFeatures) => enabledFeatures.has(CoreFeatures.LUMENO_SPENDING_ACCOUNTS),
  getComponent: () => SpendingAccountsLumenoApp,
};

import { createUseMicroappContextHook } from '@microapps/shell';
import { MicroAppName } from '@models/lib/common';
import { Feature } from '@models/lib/spending-accounts';

import { sharedTexts, spendingAccountsContent } from './content';
import { styles } from './styles';

/** A component's texts, styles, ids, flags and logger, by its key. */
export const useSpendingAccountsContext = createUseMicroappContextHook({
  content: spendingAccountsContent,
  features: Feature,
  microapp: MicroAppName.SPENDING_ACCOUNTS,
  sharedTexts,
  styles,
});

/*
 * Gives a component a function that prints tables in the context's language. It returns nothing to
 * wait for, and a failure is only logged.
 */
import { type PrintTable, printTables } from '@microapps/runtime';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

/** Offers to print some tables under a title. */
export function usePrint() {
  const { language, logger } = useSpendingAccountsContext('transactionPrintButton');
  return (title: string, tables: readonly PrintTable[]) => {
    printTables(title, tables, language).catch((error: unknown) =>
      logger.warn('The print sheet could not be opened', { error }),
    );
  };
}

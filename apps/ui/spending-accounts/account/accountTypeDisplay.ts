/*
 * Turns an account's type into a code, a name to show and a value, using tables from the content.
 * The hook supplies the tables, and the plain function does the lookup.
 */
import type { Code } from '@models/lib/common';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

type Names = Partial<Record<string, string>>;

export interface AccountTypeTables {
  defaultAccountType: string;
  accountTypeCodeTransform?: Names;
  accountTypeCodeDisplay: Names;
  accountTypeNameDisplay: Names;
}

export interface AccountTypeDisplay {
  code: string;
  displayName: string;
  value: string;
}

/** The tables are keyed by the code in capitals. */
export function getAccountTypeDisplayName(type: Partial<Code>, tables: AccountTypeTables): AccountTypeDisplay {
  // Empty texts are passed over too, not just missing ones.
  const fallback = type.display || type.text || tables.defaultAccountType;
  if (!type.code) return { code: '', displayName: fallback, value: fallback };
  const key = type.code.toUpperCase();
  const code = tables.accountTypeCodeTransform?.[key] ?? type.code;
  // Looked up by the incoming code and not by the transformed one: with a transform of LP to
  // LPFSA, the name must still be listed under LP.
  const name = tables.accountTypeCodeDisplay[key] ?? tables.accountTypeNameDisplay[key];
  // When no table has a name, the value is the code, while the display name is the record's own
  // text.
  return { code, displayName: name ?? fallback, value: name ?? code };
}

const NO_TYPE = {};

export function useAccountTypeDisplay(type: Partial<Code> = NO_TYPE): AccountTypeDisplay {
  return getAccountTypeDisplayName(type, useSpendingAccountsContext('accountTypeDisplay').content);
}

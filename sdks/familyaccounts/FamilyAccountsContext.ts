import { createContext } from 'react';

import type { LongForm } from '@core/forms';
import { useRequiredContext } from '@core/hooks';
import type { CommonContextValue, InAppBrowser } from '@core/host';
import type { FamilyAccounts, MemberContext } from '@core/models';

import type { FamilyAccountsContent } from './content';
import type { FamilyAccountsService } from './services/FamilyAccountsService';

/** What the family screens need of the app. */
export interface FamilyAccountsConfig extends CommonContextValue {
  contactUsTitle: string;
  content: FamilyAccountsContent;
  getService: () => FamilyAccountsService;
  memberContext: MemberContext;
  webview: InAppBrowser;
}

/** Which way the last switch went. Both are false until the first one. */
export interface SwitchFlags {
  dependent: boolean;
  headOfHousehold: boolean;
}

interface FamilyAccountsContextValue extends FamilyAccountsConfig {
  familyAccountDetails: FamilyAccounts.FamilyAccountDetails | undefined;
  hasSwitchedAccounts: SwitchFlags;
  /** Has what was typed into the form that adds a member. A failure or a press beside that form closes it. */
  memberForm: LongForm;
  /** Of the member who signed in, also in a dependant's account. */
  ownHealthCareId: string | undefined;
  setFamilyAccountDetails: (details: FamilyAccounts.FamilyAccountDetails) => void;
  setHasSwitchedAccounts: (flags: SwitchFlags) => void;
}

export const FamilyAccountsContext = createContext<FamilyAccountsContextValue | undefined>(undefined);

export function useFamilyAccountsContext(): FamilyAccountsContextValue {
  return useRequiredContext(FamilyAccountsContext, 'FamilyAccountsContext not found');
}

export function useHasEverSwitched(): boolean {
  const { dependent, headOfHousehold } = useFamilyAccountsContext().hasSwitchedAccounts;
  return dependent || headOfHousehold;
}

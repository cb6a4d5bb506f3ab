import { createContext } from 'react';

import { useRequiredContext } from '@core/hooks';
import type { CommonContextValue, InAppBrowser } from '@core/host';
import type { FamilyAccounts, MemberContext } from '@core/models';

import type { AddFamilyMemberValues } from './components/AddFamilyMember/validation';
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
  /** Of the member who signed in, also in a dependant's account. */
  ownHealthCareId: string | undefined;
  setFamilyAccountDetails: (details: FamilyAccounts.FamilyAccountDetails) => void;
  setHasSwitchedAccounts: (flags: SwitchFlags) => void;
  setUnsentMember: (values: AddFamilyMemberValues | undefined) => void;
  /** A failure closes the form that adds a member. It opens again with these values. */
  unsentMember: AddFamilyMemberValues | undefined;
}

export const FamilyAccountsContext = createContext<FamilyAccountsContextValue | undefined>(undefined);

export function useFamilyAccountsContext(): FamilyAccountsContextValue {
  return useRequiredContext(FamilyAccountsContext, 'FamilyAccountsContext not found');
}

export function useHasEverSwitched(): boolean {
  const { dependent, headOfHousehold } = useFamilyAccountsContext().hasSwitchedAccounts;
  return dependent || headOfHousehold;
}

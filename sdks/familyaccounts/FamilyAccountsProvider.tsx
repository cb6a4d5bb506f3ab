/*
 * Keeps the household details, the switch flags and the add-member form in state, and shares them
 * with the config through the family context. The details follow the profile until the first
 * switch, and from then on change only through the setter.
 */
import { type ReactNode, useMemo, useState } from 'react';

import { LongForm } from '@core/forms';
import { ID } from '@core/models';

import { type FamilyAccountsConfig, FamilyAccountsContext, type SwitchFlags } from './FamilyAccountsContext';

/** Holds the household from login to logout, through every switch. */
export function FamilyAccountsProvider({ children, config }: { children: ReactNode; config: FamilyAccountsConfig }) {
  const fromProfile = config.memberContext.profile?.familyAccountDetails;
  // Remembers which profile details were last adopted, so that a new object can be told from one
  // already seen.
  const [lastFromProfile, setLastFromProfile] = useState(fromProfile);
  const [familyAccountDetails, setFamilyAccountDetails] = useState(fromProfile);
  const [hasSwitchedAccounts, setHasSwitchedAccounts] = useState<SwitchFlags>({
    dependent: false,
    headOfHousehold: false,
  });
  // The initialiser function makes one form for the provider's whole life.
  const [memberForm] = useState(() => new LongForm());
  // Taken on the first render and never updated, so a switch can't replace it.
  const [ownHealthCareId] = useState(config.memberContext.profile?.ids?.[ID.HCID]);

  // After a switch the profile is the dependant's, and would take away the way back to the head of household.
  const followsProfile = !hasSwitchedAccounts.dependent && !hasSwitchedAccounts.headOfHousehold;
  if (followsProfile && fromProfile && fromProfile !== lastFromProfile) {
    // Setting state while rendering makes React render again at once, before the children.
    // Recording the adopted object makes the condition false on that pass, without which it would
    // loop.
    setLastFromProfile(fromProfile);
    setFamilyAccountDetails(fromProfile);
  }

  const value = useMemo(
    () => ({
      ...config,
      familyAccountDetails,
      hasSwitchedAccounts,
      memberForm,
      ownHealthCareId,
      setFamilyAccountDetails,
      setHasSwitchedAccounts,
    }),
    [config, familyAccountDetails, hasSwitchedAccounts, memberForm, ownHealthCareId],
  );
  return <FamilyAccountsContext value={value}>{children}</FamilyAccountsContext>;
}

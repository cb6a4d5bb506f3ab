/*
 * Hands the state of useUserToggle to the kit's toggle, and draws nothing when there are no users.
 */
import { UserToggle as KitUserToggle } from '@ui';

import { type UserToggleProps, useUserToggle } from './useUserToggle';

export function UserToggle(props: UserToggleProps) {
  const toggle = useUserToggle(props);
  if (toggle.users.length === 0) return null;
  // A new plan at a glance displays three users, other places two.
  return <KitUserToggle {...toggle} numUsersDisplayed={props.isNewPlanAtAGlance ? 3 : 2} />;
}

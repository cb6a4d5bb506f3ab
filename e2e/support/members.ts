import { demoMembers, type Member } from '@sandbox/members';
import { defaultContent } from '@sdks/auth/content';
import { listStates } from '@sdks/auth/screens/StateSelection/stateNames';

export function findMember(username: string): Member {
  const member = demoMembers.find((candidate) => candidate.username === username);
  if (!member) throw new Error(`${username} is no demo member.`);
  return member;
}

/** What the login screen calls a Tolva member's state, in each language. Others have none there. */
export function stateNamesOf({ state }: Member): string[] {
  const states = Object.values(defaultContent).flatMap(({ stateSelection }) => listStates(stateSelection.states));
  return states.filter(({ value }) => value === state).map(({ label }) => label);
}

/*
 * Turns kinds of identifier into list items by joining each id with its texts from the content, in
 * the order given.
 */
import { useAuthContextOnly } from '../../AuthContext';
import type { ValidateMemberIdOption } from '../../constants';

export interface IdentificationItem {
  description: string;
  id: ValidateMemberIdOption;
  title: string;
}

export function useIdentificationItems(kinds: readonly ValidateMemberIdOption[]): IdentificationItem[] {
  const { identifiers } = useAuthContextOnly().content;
  return kinds.map((id) => ({ id, ...identifiers[id] }));
}

import { useBenefitsContextOnly } from '../BenefitsContext';
import { getUserName } from '../utils/coverage/members';

/** Whose benefits the cards show, for the labels that a screen reader speaks. */
export function useSelectedUserName(): string {
  return getUserName(useBenefitsContextOnly().state.selectedUser);
}

import { getFullName } from '@core/format';

import { useBenefitsContextOnly } from '../BenefitsContext';

/** Whose benefits the cards show, for the labels that a screen reader speaks. */
export function useSelectedUserName(): string {
  return getFullName(useBenefitsContextOnly().state.selectedUser);
}

/*
 * Chooses the name and color printed on a member's card. The state decides first and the brand
 * only when there is no state, with the primary color of one theme standing in for colors that a
 * palette lacks.
 */
import { brandNames } from '@context/shared/content/app/brandNames';
import { fendraColorScheme, melvaneColorScheme } from '@context/shared/theme/colorSchemes';
import { tolvaColors } from '@context/tolva/colors';
import { Brand, TolvaStateCode } from '@core/models';

import type { Member } from '../../members';

interface CardBrand {
  color: string;
  name: string;
}

const { primary } = fendraColorScheme;
const { brevantMedicaid, plimsa } = tolvaColors;
const melvane: CardBrand = { color: melvaneColorScheme.primary ?? primary, name: brandNames[Brand.MLV] };

/** The brands of the states where the demo members live. */
const STATES: Partial<Record<TolvaStateCode, CardBrand>> = {
  [TolvaStateCode.FL]: { color: plimsa.primary ?? primary, name: 'Plimsa' },
  [TolvaStateCode.NY]: { color: brevantMedicaid.primary ?? primary, name: brandNames[Brand.QOV] },
  [TolvaStateCode.TX]: melvane,
};

/** Whose card the member carries. */
export function brandOf({ brand = Brand.QOV, state }: Member): CardBrand {
  // A state outside the table still gets a card, in the same look as Texas.
  if (state) return STATES[state] ?? melvane;
  if (brand === Brand.MLV) return melvane;
  const names: Partial<Record<Brand, string>> = brandNames;
  // The wider type of names admits that a brand may have no entry; the default brand's name then
  // fills in.
  return { color: primary, name: names[brand] ?? brandNames[Brand.QOV] };
}

import { z } from 'zod';

import { typographyKey } from './typographyTokens';

/** Layout units, or a plain number such as an opacity. */
const number = z.number();

/** A finished color value, not the name of a theme entry. */
const color = z.string();

export const field = { color, flag: z.boolean(), number, typographyKey };

/*
 * Requires both gaps of a radio button as numbers, without defaults.
 */
import { z } from 'zod';

import { field } from './fields';

export const radio = z.object({ containerGap: field.number, textContainerGap: field.number });

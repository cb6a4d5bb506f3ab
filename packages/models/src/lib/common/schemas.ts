/*
 * Offers one reusable schema for an array of strings, possibly empty.
 */
import { z } from 'zod';

export const StringListSchema = z.array(z.string());

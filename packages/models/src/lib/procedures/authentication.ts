/*
 * Declares the session refresh, whose answer may lack a new refresh token but never the access
 * token.
 */
import { z } from 'zod';

import { mutation } from './procedure';

export const authenticationProcedures = {
  'authentication.v1.refreshSession': mutation(
    z.object({ refreshToken: z.string() }),
    z.object({ accessToken: z.string(), refreshToken: z.string().optional() }),
  ),
};

/*
 * Checks e-mail addresses, alone or in a list; `identifier` is required but may be empty.
 */
import { z } from 'zod';

export const EmailSchema = z.object({
  identifier: z.array(z.object({ type: z.string(), value: z.string() })),
  emailAddress: z.email('Invalid email address'),
});

export const EmailListSchema = z.object({ email: z.array(EmailSchema) });
export const EmailEntrySchema = z.object({ email: EmailSchema });

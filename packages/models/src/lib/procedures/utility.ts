/*
 * Describes the log call that the micro apps share. Entries arrive as a batch and are parsed
 * together, so one malformed entry fails the whole call.
 */
import { z } from 'zod';

import { AppTypeSchema, SupportedPlatformSchema } from '../common/environment';
import { LogLevelSchema } from '../common/logging';
import { mutation, UnreadAnswerSchema } from './procedure';

/**
 * `timestamp` has to be in UTC: a time ending in `Z` passes, one ending in `+02:00` does not.
 */
const LogEntrySchema = z.object({
  application: z.object({
    name: z.string(),
    os: z.string(),
    platform: SupportedPlatformSchema,
    type: AppTypeSchema,
    version: z.string(),
  }),
  errorStack: z.string().optional(),
  level: LogLevelSchema,
  location: z.string(),
  message: z.string(),
  timestamp: z.iso.datetime(),
});
export type LogEntry = z.infer<typeof LogEntrySchema>;

/** Every micro app's service has these. */
export const utilityProcedures = {
  'utility.v1.log': mutation(z.object({ logs: z.array(LogEntrySchema) }), UnreadAnswerSchema),
};

/*
 * Shapes a download request around a branded token and an optional accessibility flag.
 */
import { z } from 'zod';

export const DownloadTokenSchema = z.string().brand<'DownloadToken'>();

export const NotificationDownloadRequestSchema = z.object({
  downloadToken: DownloadTokenSchema,
  accessibilityIndicator: z.boolean().optional(),
});

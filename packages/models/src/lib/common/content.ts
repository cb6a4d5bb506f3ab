import { z } from 'zod';

export const CommonContentSchema = z.object({ title: z.string() });

/** Texts and settings by content key. */
export const ContentMapSchema = z.record(z.string(), z.unknown());

import { z } from 'zod';

import { DEFAULT_PAGE_LIMIT } from '../common/constants';

/** Who made a change. */
export const author = z.string().nullish();

/** A date, a date and time, or milliseconds since 1970. */
export const timestamp = z
  .union([z.iso.date(), z.iso.datetime({ offset: true, local: true }), z.number(), z.date()])
  .pipe(z.coerce.date());

export const stored = { updated_by: author, created_at: timestamp, updated_at: timestamp };

/** Access records may lack their times, and are archived instead of deleted. */
export const archivable = {
  archived: z.boolean().optional(),
  created_at: timestamp.optional(),
  updated_at: timestamp.optional(),
  updated_by: author,
};

export const page = { limit: z.number().default(DEFAULT_PAGE_LIMIT), offset: z.number().default(0) };
export const search = z.string().optional();

export const plainListQuery = z.object({ search, limit: z.number().optional(), offset: z.number().optional() });
export const listQuery = z.object({ search, ...page });

export const idInput = z.object({ id: z.string() });
export const idAndAuthor = idInput.extend({ updated_by: z.string().optional() });
export const platformVersions = z.record(z.string(), z.string());

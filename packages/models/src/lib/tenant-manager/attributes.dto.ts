import { z } from 'zod';

import { MAX_NAME_LENGTH } from '../common/constants';
import { PaginatedResponseSchema } from '../common/pagination';
import { archivable, author, idInput, listQuery } from './shared';

export const AttributeSchema = z.object({
  id: z.string(),
  name: z.string(),
  description: z.string().optional(),
  data_type: z.string(),
  ...archivable,
});

/** What is left out stays as it is, save for the data type: that is text then. */
export const AttributeUpdateSchema = z.object({
  id: z.string(),
  name: z.string().max(MAX_NAME_LENGTH).optional(),
  description: z.string().optional(),
  updated_by: author,
  data_type: z.string().max(10).default('string'),
});

export const AttributeIdInputSchema = idInput;
export const AttributeListQuerySchema = listQuery;
export const AttributeListResponseSchema = PaginatedResponseSchema(AttributeSchema);

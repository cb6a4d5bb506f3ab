/*
 * Narrows the shared code schema to procedure codes by branding the code.
 */
import { z } from 'zod';

import { CodeSchema } from './codeSchema';

/**
 * Extending replaces fields of the same name and keeps the rest of CodeSchema.
 */
export const ProcedureCodeSchema = CodeSchema.extend({
  code: z.string().brand<'ProcedureCode'>().describe('Procedure code value'),
  display: z.string().optional().describe('Display name for the procedure code'),
});

/*
 * Builds variants of a coded value from one base, by making the display text required or by
 * narrowing `code`.
 */
import { z } from 'zod';

export const CodeSchema = z.object({
  code: z.string(),
  display: z.string().optional(),
  text: z.string().optional(),
});
export type Code = z.infer<typeof CodeSchema>;

/**
 * Overrides the optional `display` and keeps the other fields of the schema passed in.
 */
export const withRequiredDisplay = <T extends z.ZodRawShape>(schema: z.ZodObject<T>) =>
  schema.extend({ display: z.string() });

export const CodeWithDisplaySchema = withRequiredDisplay(CodeSchema);

/** A value that always has a text but perhaps no code. */
export const DisplayCodeSchema = CodeWithDisplaySchema.extend({ code: z.string().optional() });

export const getCodeSchemaEnum = <E extends Readonly<Record<string, string>>>(enumeration: E) =>
  CodeSchema.extend({ code: z.enum(enumeration) });

/**
 * `_brand` is read for its type only; at run time any string is still accepted as the code.
 */
export const getCodeSchemaBranded = <B extends string>(_brand: B) => CodeSchema.extend({ code: z.string().brand<B>() });

import { z } from 'zod';

/** A list of ids, each with its kind. */
export const identifierListOf = <E extends Readonly<Record<string, string>>>(types: E) =>
  z.array(z.object({ type: z.enum(types), value: z.string() }));

/** An id of one kind, which its brand keeps apart from the others in code. */
export const identifierOf = <T extends string>(type: T) =>
  z.object({ type: z.literal(type), value: z.string().brand<`${T}`>() });

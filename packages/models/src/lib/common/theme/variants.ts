import { z } from 'zod';

/** A field of the token set to the name of the theme entry that it takes in every theme. */
export type TokenEntries = Readonly<Record<string, string>>;

const forEach = <N extends string, T>(names: readonly N[], value: T) =>
  Object.fromEntries(names.map((name) => [name, value])) as Record<N, T>;

/** Adds a layer for each state, which holds only what changes in it. */
export const withStates = <S extends z.ZodRawShape, N extends string>(base: z.ZodObject<S>, states: readonly N[]) =>
  z.object({ ...base.shape, ...forEach(states, base.partial().optional()) });

/** Adds a layer for each variant: the whole set once more, with its states. */
export const withVariants = <S extends z.ZodRawShape, N extends string>(base: z.ZodObject<S>, variants: readonly N[]) =>
  z.object({ ...base.shape, ...forEach(variants, base) });

export const withPrefix = (name: string, entries: TokenEntries): TokenEntries =>
  Object.fromEntries(Object.entries(entries).map(([key, entry]) => [`${name}.${key}`, entry]));

import type { Language } from '@core/models';
import { isPlainObject, lazyParts, mapValues } from '@core/utils';

/** A table of texts in each language. `inBothLanguages` writes one. */
export type Translatable<Table> = Record<Language, Table>;

type Tables<Parts> = { [Name in keyof Parts]: Parts[Name] extends Translatable<infer Table> ? Table : never };

/** One table of all the parts. A part is built when it is first read. */
export function combineTranslatables<Parts extends Record<string, Translatable<object>>>(
  parts: Parts,
): Translatable<Tables<Parts>>;
export function combineTranslatables(parts: Record<string, Translatable<object>>): Translatable<object> {
  const ofLanguage = (language: Language) => lazyParts(mapValues(parts, (part) => () => part[language]));
  return { EN: ofLanguage('EN'), ES: ofLanguage('ES') };
}

/** Replaces single texts at paths that the table has, and nothing else. */
export function withTexts<Table extends object>(table: Table, overrides: unknown): Table;
export function withTexts(table: object, overrides: unknown): object {
  if (!isPlainObject(overrides)) return table;
  return lazyParts(
    mapValues(table, (own: unknown, key: string) => () => {
      const given = overrides[key];
      if (isPlainObject(own)) return withTexts(own, given);
      return typeof own === 'string' && typeof given === 'string' ? given : own;
    }),
  );
}

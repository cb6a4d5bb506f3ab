import { lazyParts } from '../utils/lazyParts';

/** Picks the text of one language. A tree written with it has the same shape in both. */
export type Translate = <T>(english: T, spanish: T) => T;

/** A language is built when it is first read. */
export function inBothLanguages<T>(build: (t: Translate) => T): { EN: T; ES: T } {
  return lazyParts({ EN: () => build((english) => english), ES: () => build((_english, spanish) => spanish) });
}

/** For a write whose answer was lost, and the place where it shows if it has arrived. */
export const cannotTell = (t: Translate, englishPlace: string, spanishPlace: string): string =>
  t(
    `We can’t tell whether it reached us. Look under “${englishPlace}” before you send it again.`,
    `No podemos saber si nos llegó. Revise “${spanishPlace}” antes de intentarlo de nuevo.`,
  );

/** The same on a form that is still open, and that whoever looks there would lose: a second press looks there first. */
export const cannotTellYet = (t: Translate, englishPlace: string, spanishPlace: string): string =>
  t(
    `We can’t tell whether it reached us. Try again in a minute: we’ll look under “${englishPlace}” first.`,
    `No podemos saber si nos llegó. Inténtelo de nuevo en un minuto: antes revisaremos “${spanishPlace}”.`,
  );

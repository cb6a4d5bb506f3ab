import { lazyParts } from '../utils/lazyParts';

/** Picks the text of one language. A tree written with it has the same shape in both. */
export type Translate = <T>(english: T, spanish: T) => T;

/** A language is built when it is first read. */
export function inBothLanguages<T>(build: (t: Translate) => T): { EN: T; ES: T } {
  return lazyParts({ EN: () => build((english) => english), ES: () => build((_english, spanish) => spanish) });
}

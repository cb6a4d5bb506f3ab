import type { Session } from '../../backend/sessions';

export type Say = (english: string, spanish: string) => string;

/** Picks the text of the language in which the member uses the app. */
export const sayIn =
  (session: Session | undefined): Say =>
  (english, spanish) =>
    session?.language === 'es' ? spanish : english;

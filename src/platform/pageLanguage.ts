/** A phone speaks in its own language. Only a page names the one it is written in. */
export const setPageLanguage = (_locale: string): void => undefined;

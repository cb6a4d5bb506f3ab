/** Chooses the voice of a screen reader. */
export function setPageLanguage(locale: string): void {
  document.documentElement.lang = locale;
}

/**
 * Turns a provider's lowest and highest patient age into one phrase made from the given texts.
 */
interface AgeTexts {
  birthOlder: string;
  birthTo: string;
  notAvailable: string;
  yearOlder: string;
  years: string;
}

/** From this age on there is no upper limit. */
const NO_LIMIT = 99;

export function getAgePreferenceContent(texts: AgeTexts, minimum = 0, maximum = 0): string {
  const isOpen = maximum >= NO_LIMIT;
  // Missing ages default to 0 and end here, as does 30 to 20.
  if (minimum > maximum || maximum <= 0) return texts.notAvailable;
  if (minimum > 0) return isOpen ? `${minimum} ${texts.yearOlder}` : `${minimum} - ${maximum} ${texts.years}`;
  return isOpen ? texts.birthOlder : `${texts.birthTo} ${maximum} ${texts.years}`;
}

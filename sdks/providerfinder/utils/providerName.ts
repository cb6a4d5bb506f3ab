import { titleCaseFormat } from '@core/format';

/** A name in capitals becomes title case; "McDonald Clinic" stays. */
export function getFormattedName(name: string): string;
export function getFormattedName(name: string | undefined): string | undefined;
export function getFormattedName(name: string | undefined) {
  return name && !/[a-z]/.test(name) ? titleCaseFormat(name) : name;
}

const SHOWN_TITLES = 2;
const hasNote = (titles: string[]) => titles.some((title) => title.includes('*'));

/** "Jane Roe, MD, DO, +1". The asterisk of any title also marks the count. */
export function getProviderNameWithTitles(name: string, titles?: string[]): string {
  if (!titles?.length) return name;
  const more = titles.length - SHOWN_TITLES;
  const count = more > 0 ? [`+${more}${hasNote(titles) ? '*' : ''}`] : [];
  return [name, ...titles.slice(0, SHOWN_TITLES), ...count].join(', ');
}

/** The same with "${count}" in place of the count, which the caller fills. */
export function getProviderNameWithTitleCount(name: string, titles: string[] = []) {
  const additionalTitlesCount = Math.max(0, titles.length - SHOWN_TITLES);
  const placeholder = additionalTitlesCount > 0 ? ['${count}'] : [];
  return {
    additionalTitlesCount,
    providerName: [name, ...titles.slice(0, SHOWN_TITLES), ...placeholder].join(', '),
  };
}

export const getProviderNameWithAllTitles = (name: string, titles: string[] = []) => [name, ...titles].join(', ');

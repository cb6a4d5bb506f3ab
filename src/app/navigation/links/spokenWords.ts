import { parseUrl, withQuery } from './appPath';

/** What the chat says for the member at once, when a screen of ours asks it to. */
const SPOKEN = ['initialQuery', 'intentText'];

/** A link may suggest words to the member, but not say them in their name. */
export function withoutSpokenWords(url: string): string {
  const { query } = parseUrl(url);
  const words = SPOKEN.flatMap((name) => query[name] ?? []);
  if (words.length === 0) return url;
  const others = Object.entries(query).filter(([name]) => !SPOKEN.includes(name));
  return withQuery(url.replace(/[?#].*$/s, ''), { ...Object.fromEntries(others), draft: words.join(' ') });
}

import { maskText } from '@core/utils';

export function isSameUsername(a: string, b: string): boolean {
  return a.toUpperCase() === b.toUpperCase();
}

export function usernameMask(username: string): string {
  // The usual rule would leave the whole of a short name readable.
  const kept = username.length > 6 ? { from: 4, until: -2 } : { from: 2 };
  return maskText(username, { ...kept, maskLength: 5 });
}

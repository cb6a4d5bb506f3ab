let usDollars: Intl.NumberFormat | undefined;

/** With `dollars`, the cents are cut off, not rounded. */
export function formatCurrency(amount: number, { dollars = false }: { dollars?: boolean } = {}): string {
  usDollars ??= new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD', maximumFractionDigits: 2 });
  // An iPhone would round half a cent to the even one.
  const text = usDollars.format(Number(amount.toFixed(2)));
  // Sums of cents can end a hair below zero.
  return (dollars ? text.slice(0, -3) : text).replace(/^-(?=\$0(\.00)?$)/, '');
}

/** An amount as the back ends write it: 1234.5, "$1,234.50" or "1,234.50 USD". A text such as "Unlimited" is none. */
export function readAmount(value: number | string | null | undefined): number | undefined {
  const text = String(value ?? '').replace(/[$,\s]|USD/g, '');
  const amount = Number(text);
  return text && Number.isFinite(amount) ? amount : undefined;
}

/** Money, where the value is an amount. Any other text, such as "Unlimited", stays as it is. */
export function formatAmount(value: number | string): string {
  const amount = readAmount(value);
  return amount === undefined ? String(value) : formatCurrency(amount);
}

/** In some regions a phone's number pad has a comma for the point. One before three digits parts thousands, and stays. */
export const withDecimalPoint = (typed: string) => typed.trim().replace(/^(\d*),(\d{0,2})$/, '$1.$2');

/** An ID or a number as one piece: cards and bills print it in groups, with blanks or hyphens. */
export const ungroup = (text: string) => text.replace(/[\s-]/g, '');

const KILOBYTE = 1024;
const MEGABYTE = 1024 * KILOBYTE;

export function formatBytes(bytes: number, decimals = 2): string {
  return bytes < MEGABYTE ? `${(bytes / KILOBYTE).toFixed(decimals)} KB` : `${(bytes / MEGABYTE).toFixed(decimals)} MB`;
}

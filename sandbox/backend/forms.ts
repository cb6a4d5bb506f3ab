import { isPlainObject } from '@core/utils';

const DAY = /^\d{4}-\d\d-\d\d$/;
const AMOUNT_FIELD = /(amount|amt|cost|price|responsibility|accumulated|remaining|spent)$/i;
const TEXT_FIELD = /^(additionalInfo|body|notes)$/;

const toAmount = (value: number) =>
  value.toLocaleString('en-US', { currency: 'USD', minimumFractionDigits: 2, style: 'currency' });

/** A text with tags is HTML already. */
const toEntities = (text: string) => text.replaceAll('&', '&amp;').replaceAll('’', '&rsquo;');

function inOtherForm(value: unknown, field: string): unknown {
  if (typeof value === 'string' && DAY.test(value)) return `${value}T00:00:00Z`;
  if (typeof value === 'string' && TEXT_FIELD.test(field) && !/[<&]/.test(value)) return toEntities(value);
  if (!AMOUNT_FIELD.test(field) || value === '' || typeof value === 'boolean' || value === null) return value;
  return Number.isFinite(Number(value)) ? toAmount(Number(value)) : value;
}

/** The same answer, with a time behind each day, amounts such as "$1,234.50", and "&rsquo;" for an apostrophe. */
export function inOtherForms(answer: unknown, field = ''): unknown {
  if (Array.isArray(answer)) return answer.map((item) => inOtherForms(item, field));
  if (!isPlainObject(answer)) return inOtherForm(answer, field);
  return Object.fromEntries(Object.entries(answer).map(([key, value]) => [key, inOtherForms(value, key)]));
}

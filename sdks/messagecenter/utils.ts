/*
 * Turns the date and the sender of a message into text for display.
 */
import { DateTime } from 'luxon';

import { MessageCenter } from '@core/models';
import { asEnumOrUndefined } from '@core/utils';

import type { MessageCenterContent } from './content';

export function getMessageDetailDate(
  date: DateTime,
  format: string,
  labels: Record<'today' | 'yesterday', string>,
): string {
  if (!date.isValid) return '';
  const text = date.toFormat(format);
  // Compares the formatted texts, not the dates, so the format must tell days apart: with 'LLL
  // yyyy' each day of this month would read as today.
  if (text === DateTime.now().toFormat(format)) return labels.today;
  return text === DateTime.now().minus({ days: 1 }).toFormat(format) ? labels.yesterday : text;
}

/** The plan's senders come as codes; anyone else comes by name. */
export function getSenderName(from: string, { fromType }: MessageCenterContent): string {
  const code = asEnumOrUndefined(MessageCenter.FromType)(from);
  // A known code without a text of its own falls back to customer support.
  return code ? (fromType[code] ?? fromType.customerSupport) : from;
}

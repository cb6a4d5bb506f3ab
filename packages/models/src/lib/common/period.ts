/*
 * Defines periods in days and in date-times, either end of which may be open.
 */
import { z } from 'zod';

export const DatePeriodSchema = z.object({ start: z.iso.date().optional(), end: z.iso.date().optional() });
export type DatePeriod = z.infer<typeof DatePeriodSchema>;

/**
 * Accepts numeric offsets such as +02:00 as well as Z, which alone would pass without the option.
 */
const moment = z.iso.datetime({ offset: true });

export const DateTimePeriodSchema = z.object({ start: moment.optional(), end: moment.optional() });

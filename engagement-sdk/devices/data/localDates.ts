import { DateTime } from 'luxon';

/** A day of the calendar, whatever the time zone: its midnight in UTC. */
export type LocalDate = DateTime;

/** Gives the present moment in the member's zone. */
export type Clock = () => DateTime;

export const systemClock: Clock = () => DateTime.now();

const DAY = 86_400_000;

export const toLocalDate = ({ day, month, year }: DateTime): LocalDate => DateTime.utc(year, month, day);

export const toEpochDay = (date: LocalDate): number => Math.floor(date.toMillis() / DAY);

export const localDateOfEpochDay = (epochDay: number): LocalDate =>
  DateTime.fromMillis(epochDay * DAY, { zone: 'utc' });

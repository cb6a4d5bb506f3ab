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

/** The months since January 1970. */
export const toEpochMonth = ({ month, year }: LocalDate): number => (year - 1970) * 12 + month - 1;

export const localDateOfEpochMonth = (epochMonth: number): LocalDate =>
  DateTime.utc(1970 + Math.trunc(epochMonth / 12), (epochMonth % 12) + 1, 1);

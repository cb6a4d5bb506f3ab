/*
 * Turns a chat line's answer into the opening hours of one topic. `transformResponse` gets the
 * whole answer and finds the topic's entry, and `transformChatDetails` then maps the lines of that
 * entry. A topic that isn't found yields an empty list. The commercial form has to be worked out
 * from flags, hours and meridiems, whereas Tolva's lines come already written out.
 */
import { AbstractAdapter } from '@core/service';

import type { ChatHours } from '../types';
import type { ChatTopicDTO, CommercialChatHoursResponse, TolvaChatHoursResponse } from '../wire';

const ALWAYS_OPEN = 'Schedule_24/7';

type ChatScheduleLine = NonNullable<ChatTopicDTO['simpleOpenSchedule']>[number];
type TolvaChatDetails = NonNullable<TolvaChatHoursResponse['chatDetails']>[number];

/** Picks one topic out of the hours of all, which each line's back end writes in its own form. */
export abstract class ChatHoursAdapter extends AbstractAdapter {
  /**
   * The body combines the fields of both forms so that the service can call whichever adapter it
   * holds in the same way.
   */
  abstract transformResponse(body: CommercialChatHoursResponse & TolvaChatHoursResponse, topic: string): ChatHours[];

  protected findChatDetailsByTopic<T>(
    entries: T[] | undefined,
    topic: string,
    getCode: (entry: T) => string | undefined,
  ): T | undefined {
    // Codes are compared without regard to case, and the first match wins.
    return entries?.find((entry) => (getCode(entry) ?? '').toLowerCase() === topic.toLowerCase());
  }
}

export class CommercialChatHoursAdapter extends ChatHoursAdapter {
  transformResponse({ topicsInfo }: CommercialChatHoursResponse, topic: string): ChatHours[] {
    const entry = this.findChatDetailsByTopic(topicsInfo, topic, ({ additionalInfo }) => additionalInfo?.programCode);
    return entry ? this.transformChatDetails(entry) : [];
  }

  transformChatDetails(entry: ChatTopicDTO): ChatHours[] {
    // A line is kept if it has a day or both times. One without flags has neither, unless the
    // schedule is around the clock.
    return (entry.simpleOpenSchedule ?? [])
      .map((line) => ({
        closeTime: this.getTime(entry, line, true),
        openTime: this.getTime(entry, line, false),
        scheduleDay: this.getScheduleDay(line),
        timeZone: entry.timeZone ?? '',
      }))
      .filter(({ closeTime, openTime, scheduleDay }) => scheduleDay || (openTime && closeTime));
  }

  /**
   * The flags are tried from the widest to the narrowest. Listed days are written as first and
   * last, so Saturday and Sunday give `Saturday-Sunday`; the Set keeps a single day from being
   * repeated, and an empty list gives an empty text.
   */
  getScheduleDay({ allDayFlag, days, daysOfWeekFlag, weekDaysFlag }: ChatScheduleLine): string {
    if (allDayFlag) return 'Monday-Sunday';
    if (weekDaysFlag) return 'Monday-Friday';
    if (!daysOfWeekFlag || !days) return '';
    return [...new Set([days[0], days.at(-1)])].filter(Boolean).join('-');
  }

  getTime({ schedule }: ChatTopicDTO, line: ChatScheduleLine, isClose: boolean): string {
    // This must come before the flag check, because an around-the-clock entry may have lines
    // without flags. Opening and closing are then the same time.
    if (schedule === ALWAYS_OPEN) return '12 a.m.';
    if (!line.allDayFlag && !line.weekDaysFlag && !line.daysOfWeekFlag) return '';
    return isClose
      ? `${line.toHour} ${line.toMeridiem}`
      : `${line.fromHour} ${this.normalizeFromMeridiem(line.fromMeridiem)}`;
  }

  /**
   * Rewrites `AM` alone and passes other values on, so 8 with `AM` reads `8 a.m.` in `getTime`.
   */
  normalizeFromMeridiem(meridiem: string | undefined): string | undefined {
    return meridiem === 'AM' ? 'a.m.' : meridiem;
  }
}

export class TolvaChatHoursAdapter extends ChatHoursAdapter {
  transformResponse({ chatDetails }: TolvaChatHoursResponse, topic: string): ChatHours[] {
    const entry = this.findChatDetailsByTopic(chatDetails, topic, ({ topicCode }) => topicCode);
    return entry ? this.transformChatDetails(entry) : [];
  }

  transformChatDetails({ chatHours }: TolvaChatDetails): ChatHours[] {
    const hours = chatHours?.regularHoursOfOperation ?? [];
    // The values are copied as they are; only the day field gets another name.
    return hours.map(({ closeTime, openTime, scheduledDay, timeZone }) => ({
      closeTime,
      openTime,
      scheduleDay: scheduledDay,
      timeZone,
    }));
  }
}

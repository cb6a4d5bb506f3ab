import { DateTime } from 'luxon';

import { BlockKitTypeDTO as Type } from '@sdks/chatbot/services/wire';

import type { Call } from '../../backend/Call';
import type { Text } from '../claims/visits';
import { type Answer, says } from './blocks';

const DAYS: Text[] = [
  ['Today', 'Hoy'],
  ['Tomorrow', 'Mañana'],
];

/** When there is somebody to call a member. */
const TIMES = [
  { days: 0, hour: 14, isTaken: true, minute: 0 },
  { days: 0, hour: 16, isTaken: false, minute: 30 },
  { days: 1, hour: 9, isTaken: false, minute: 0 },
  { days: 1, hour: 11, isTaken: false, minute: 30 },
];

export function offerCalls({ say }: Pick<Call, 'say'>): Answer {
  const now = DateTime.now();
  const ahead = TIMES.filter(({ days, hour, minute }) => days > 0 || now.set({ hour, minute }) > now);
  const sections = DAYS.map((day, days) => ({
    title: say(...day),
    options: ahead
      .filter((time) => time.days === days)
      .map(({ hour, isTaken, minute }) => {
        const half = hour < 12 ? say('AM', 'a.m.') : say('PM', 'p.m.');
        const text = `${now.set({ hour, minute }).toFormat('h:mm')} ${half}`;
        return {
          disabled: String(isTaken),
          subtext: isTaken ? say('Fully booked', 'Sin cupo') : say('Available', 'Disponible'),
          text,
          value: `call ${days} ${text}`,
        };
      }),
  })).filter(({ options }) => options.length > 0);
  return {
    uiBlocks: [
      says(say('When shall we call you?', '¿Cuándo le llamamos?')),
      { type: Type.BUTTON_SECTION_GROUP, sections },
    ],
  };
}

/** For the value of a time that was offered, what the bot says to it. */
export function confirmCall({ say }: Pick<Call, 'say'>, value: string): string | undefined {
  const [, days, time] = /^call (\d) (.+)/.exec(value) ?? [];
  const day = DAYS[Number(days)];
  return (
    day &&
    say(`We’ll call you ${day[0].toLowerCase()} at ${time}.`, `Le llamaremos ${day[1].toLowerCase()} a las ${time}`)
  );
}

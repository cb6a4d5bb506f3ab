import { DateTime } from 'luxon';

import { formatLabel } from '@core/format';

import type { ChatbotContent } from '../content';

type Disconnect = ChatbotContent['liveAgent']['disconnect'];

/** Like 12:05 am. */
const clockTime = (now: Date) => DateTime.fromJSDate(now).setLocale('en-US').toFormat('h:mm a').toLowerCase();

/** Says that the member has left the agent, or the wait for one. */
export function getChatEndedMessage(
  name: string,
  { liveAgent: { disconnect } }: { liveAgent: { disconnect: Disconnect } },
  hasTranscript: boolean,
  now = new Date(),
): string {
  const time = clockTime(now);
  // Spanish has one o'clock in the singular.
  const tell = (text: string) => formatLabel(text, { name, time }).replace(' las 1:', ' la 1:');
  if (!name) return tell(disconnect.leaveWaitingRoom);
  const notice = tell(disconnect.leaveAgentChat);
  return hasTranscript ? `${notice} ${disconnect.transcript}` : notice;
}

/** The same when it was not the member's doing. */
export function getAgentLeftMessage(
  name: string,
  { liveAgent: { disconnect } }: ChatbotContent,
  hasTranscript: boolean,
): string {
  const leaveAgentChat = disconnect.agentLeft;
  const leaveWaitingRoom = disconnect.waitEnded;
  return getChatEndedMessage(
    name,
    { liveAgent: { disconnect: { ...disconnect, leaveAgentChat, leaveWaitingRoom } } },
    hasTranscript,
  );
}

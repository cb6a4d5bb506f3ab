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
  if (!name) return formatLabel(disconnect.leaveWaitingRoom, { time });
  const notice = formatLabel(disconnect.leaveAgentChat, { name, time });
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

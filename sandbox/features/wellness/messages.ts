/*
 * Answers the message query with at most one message and records how the member reacted to it.
 * messageFor picks the message by whether the person's plan has a start, then adds the stored
 * answer for that message's id. The feedback operation writes that answer, so the next query shows
 * the new status.
 */
import { z } from 'zod';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { timeFromNow } from '../../clock';
import { rememberFor } from '../../state';
import { planStartOf } from './actionPlans';

/** Who is asked about their action plan, or for want of one. */
const ASKED = ['c1001', 'c9801', 'c9951'];

interface Answer {
  status: string;
  time: string;
}

/** What the member answered, by message. */
const answersOf = rememberFor(() => new Map<string, Answer>());

/** Asks how the plan is going, or invites the member to choose one. */
function messageFor({ person, say }: Call) {
  const start = planStartOf(person);
  const isUnderWay = start !== undefined;
  // Two ids keep the answers apart: having answered the invitation doesn't mark the later question
  // about progress as read.
  const id = isUnderWay ? 'no-progress' : 'no-plan';
  const answer = answersOf(person).get(id);
  const createdTms = start ?? timeFromNow(-1);
  return {
    buttons: [],
    createdTms,
    desc: isUnderWay
      ? say('You have not done a step for a while.', 'Hace tiempo que no completa un paso.')
      : say('Small steps add up. Choose a plan that fits you.', 'Los pasos pequeños suman. Elija un plan para usted.'),
    header: isUnderWay
      ? say('Ready for the next step?', '¿Quiere dar el próximo paso?')
      : say('Ready for a change?', '¿Quiere un cambio?'),
    id,
    isRead: answer !== undefined,
    lastUpdatedTms: answer?.time ?? createdTms,
    ntfctnIntent: isUnderWay ? 'NP' : 'NGNA',
    stts: { code: answer?.status ?? 'Inbox' },
  };
}

export const wellnessMessages: SandboxFeature = {
  graphql: {
    // Someone who isn't in ASKED still gets one entry, with an empty msg list, so the shape of the
    // answer stays the same.
    memberMessaging: (call) => ({
      data: {
        memberMessaging: { messages: [{ msg: ASKED.includes(call.person.mbrUid) ? [messageFor(call)] : [] }] },
      },
    }),
  },
  operations: {
    memberMessageFeedbackControllerMemberMessageEventPublisher(call) {
      const { messageId, statusCode } = call.parse(z.object({ messageId: z.string(), statusCode: z.string() }));
      const answers = answersOf(call.person);
      // Sending the same status again keeps the first time, so lastUpdatedTms moves only when the
      // status changes.
      if (answers.get(messageId)?.status !== statusCode)
        answers.set(messageId, { status: statusCode, time: timeFromNow(0) });
    },
  },
};

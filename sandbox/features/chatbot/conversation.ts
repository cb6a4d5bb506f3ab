import { z } from 'zod';

import { Chat, MessageCenter } from '@core/models';
import { TypingActivity } from '@sdks/chatbot/contract';
import { BlockKitTypeDTO as Type, type RefreshResponse, type SendMessageResponse } from '@sdks/chatbot/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { timeFromNow } from '../../clock';
import { makePdf } from '../../files';
import type { Person } from '../../members';
import { rememberFor } from '../../state';
import { ADVOCATE } from '../careTeam';
import type { Text } from '../claims/visits';
import { emergencyHelp } from '../emergencies';
import { addMessage } from '../messageCenter/mailbox';
import { Agent, SUMMARY_FILE } from './Agent';
import { type Answer, asks, choice, offers, says } from './blocks';
import { answerTo, menu, moreHelp, moreTopics } from './topics';

/** The topic of the coordinator whose messages wait for a member. */
export const COORDINATOR_TOPIC: Text = ['Care Coordination', 'Coordinación de la atención'];

const MEMBER_SERVICES: Text = ['Member Services', 'Servicios para Miembros'];

/** The topics that the app calls by a name of its own. */
const topicNames: Partial<Record<string, Text>> = {
  '': MEMBER_SERVICES,
  [Chat.ChatTopicName.CLAIM_STATUS_AND_INQUIRY]: ['Claims', 'Reclamaciones'],
  [Chat.ChatTopicName.DENTAL_SERVICES]: ['Dental', 'Servicios dentales'],
  [Chat.ChatTopicName.SELECT_TOPIC]: MEMBER_SERVICES,
  COP: ['Care Opportunities', 'Oportunidades de atención'],
};

interface Talk {
  id: string;
  /** What the bot has said and the app has not fetched yet. */
  answers: Answer[];
  agent?: Agent;
  /** The member has seen what the coordinator wrote. */
  hasReadMail?: boolean;
  /** What the bot has asked after an agent's chat. Anything but one of the answers is a new question. */
  survey?: { answers: string[]; goOn: (answer: string) => Answer };
}

const talks = rememberFor((person: Person): Talk => ({ answers: [], id: `bot-${person.mbrUid}` }));

export const countMail = ({ account, person }: Call): number =>
  account.traits.includes('notified') && !talks(person).hasReadMail ? 2 : 0;

export function startTalk({ person }: Call): string {
  const talk = talks(person);
  Object.assign(talk, { agent: undefined, answers: [], survey: undefined });
  return talk.id;
}

/** Asks two questions, and goes on after the second as its answer wants. */
function startSurvey(call: Call, { name }: Agent): Answer {
  const { say } = call;
  const talk = talks(call.person);
  const scale = say('Very happy,Happy,Unhappy', 'Muy bien,Bien,Mal').split(',');
  const answers = [say('Yes', 'Sí'), 'No'];
  const close = (answer: string) =>
    answer === 'No'
      ? moreHelp(call)
      : menu(
          call,
          say('Thank you for your answers. What else can I do for you?', 'Gracias por sus respuestas. ¿Algo más?'),
        );
  const askAgain = () => {
    talk.survey = { answers, goOn: close };
    return { uiBlocks: [asks(say('Is your question answered?', '¿Se resolvió su duda?'), answers, 'solved')] };
  };
  talk.survey = { answers: scale, goOn: askAgain };
  return { uiBlocks: [asks(say(`How was ${name}’s help?`, `¿Cómo fue la ayuda de ${name}?`), scale, 'help')] };
}

function fileTranscript(call: Call, { log, name }: Agent): void {
  const text = log.join('\n');
  addMessage(call, {
    chatTranscript: true,
    folder: 'inbox',
    read: false,
    subject: [`Chat with ${name}`, `Chat con ${name}`],
    thread: [{ body: [text, text], date: timeFromNow(0), from: MessageCenter.FromType.CHAT_TRANSCRIPT }],
  });
}

function endAgentChat(call: Call): void {
  const talk = talks(call.person);
  const { agent } = talk;
  if (!agent) return;
  talk.agent = undefined;
  if (agent.name) {
    fileTranscript(call, agent);
    talk.answers.push(startSurvey(call, agent));
  } else {
    talk.answers.push(menu(call, call.say('What else can I do for you?', '¿En qué más puedo ayudarle?')));
  }
}

const metadataSchema = z.object({
  data: z.object({ liveAgentTopic: z.string().optional(), liveAgentTopicCode: z.string().optional() }),
  type: z.string(),
});

function callAgent(call: Call, { metadata, text }: z.infer<typeof messageSchema>): Answer {
  const { say } = call;
  const { liveAgentTopic = '', liveAgentTopicCode } = metadata?.data ?? {};
  const talk = talks(call.person);
  const name = topicNames[liveAgentTopic];
  const isCoordinator = COORDINATOR_TOPIC.includes(liveAgentTopic) || (!liveAgentTopic && /coordina/i.test(text));
  const ownTopic = isCoordinator ? COORDINATOR_TOPIC : name;
  const topic = liveAgentTopic && !name ? liveAgentTopic : say(...(ownTopic ?? MEMBER_SERVICES));
  const agent = new Agent(`live-${call.person.mbrUid}-${Date.now()}`, topic, {
    // There are few agents for dental questions.
    isBusy: liveAgentTopicCode === Chat.ChatTopicCode.WA,
    knownAs: isCoordinator ? ADVOCATE.name : undefined,
  });
  if (isCoordinator) {
    talk.hasReadMail = true;
    agent.say(say('Your new prescription is ready.', 'Su nueva receta está lista.'));
    agent.say(say('Shall I book your next checkup?', '¿Le programo la próxima revisión?'));
  }
  talk.agent = agent;
  return {
    uiBlocks: [
      says(say('I’m looking for somebody who can help you.', 'Busco a alguien que pueda ayudarle.')),
      {
        type: Type.PANEL_LIVE_AGENT,
        closeResponse: say('Thank you for chatting with us.', 'Gracias por chatear con nosotros.'),
        metadata: {
          agentName: agent.name,
          channelProvider: 'SANDBOX',
          conversationId: agent.id,
          conversationState: agent.state,
          conversationTopic: topic,
          nextPosition: agent.transcript.length + 1,
        },
        previousMessages: agent.transcript,
      },
    ],
  };
}

const ASKS_FOR_AGENT =
  /agent|coordina|representa|\b(talk|speak|chat|hablar|chatear)\b.*\b(person|human|someone|somebody|persona|humano|alguien)\b/i;

async function getAnswer(call: Call, message: z.infer<typeof messageSchema>): Promise<Answer | undefined> {
  const talk = talks(call.person);
  const { text, value } = message;
  const { survey } = talk;
  talk.survey = undefined;
  const help = emergencyHelp(text, call.say);
  if (help) {
    const agent = choice(call.say('Talk to a representative', 'Hablar con una persona'), 'agent');
    return { uiBlocks: [says(help), offers([agent, moreTopics(call)])] };
  }
  const wantsAgent = value === 'agent' || ASKS_FOR_AGENT.test(text);
  if (message.metadata?.data.liveAgentTopic !== undefined || wantsAgent) return callAgent(call, message);

  if (survey?.answers.includes(text)) return survey.goOn(text);
  const answer = await answerTo(call, text, value);
  if (!answer || answer.uiBlocks?.some(({ type }) => type === Type.ACTIONS || type === Type.BUTTON_SECTION_GROUP))
    return answer;
  return { ...answer, uiBlocks: [...(answer.uiBlocks ?? []), offers([moreTopics(call)])] };
}

const messageSchema = z.object({ metadata: metadataSchema.optional(), text: z.string(), value: z.string() });
const sendSchema = z.object({ isLiveChatConversation: z.boolean(), messages: z.array(messageSchema).min(1) });

function talkOf(call: Call): Talk & { live?: Agent } {
  const talk = talks(call.person);
  const { conversationId } = call.params;
  const live = talk.agent?.id === conversationId ? talk.agent : undefined;
  if (!live && talk.id !== conversationId) throw new HttpError(404, 'There is no such conversation.');
  return { ...talk, live };
}

export async function send(call: Call): Promise<SendMessageResponse> {
  const { id, live } = talkOf(call);
  for (const message of call.parse(sendSchema).messages) {
    if (
      message.metadata?.type === TypingActivity.TYPING_STARTED ||
      message.metadata?.type === TypingActivity.TYPING_STOPPED
    )
      continue;
    if (live) {
      live.hear(call, message.text);
    } else {
      const answer = await getAnswer(call, message);
      if (answer) talks(call.person).answers.push(answer);
    }
  }
  return {
    conversationMetadata: { conversationId: live?.id ?? id, conversationState: live?.state },
    targetedSrc: live ? 'AGENT' : 'BOT',
  };
}

export function refresh(call: Call): RefreshResponse {
  const { live } = talkOf(call);
  if (!live) {
    const answers = talks(call.person).answers.splice(0);
    const directives = answers.flatMap((answer) => answer.directives ?? []);
    return { directives, uiBlocks: answers.flatMap(({ uiBlocks = [] }) => uiBlocks) };
  }
  const { nextPosition = 1 } = call.parse(z.object({ nextPosition: z.number().optional() }));
  const news = live.getNews(call, nextPosition);
  if (live.state === 'AGENT_LEFT') endAgentChat(call);
  return news;
}

export function close(call: Call): { status: string } {
  call.parse(z.object({ closureOrigin: z.enum(['LOGOUT', 'USER']), isLiveChatConversation: z.literal(true) }));
  const { live } = talkOf(call);
  if (!live) throw new HttpError(404, 'There is no such chat.');
  live.leave();
  endAgentChat(call);
  return { status: 'CLOSED' };
}

export function upload(call: Call): { dcn: string; fileName: string } {
  const { live } = talkOf(call);
  const file = call.parse(z.instanceof(FormData)).get('files');
  if (!live || !file || typeof file === 'string') throw new HttpError(400, 'There is no file, or nobody to take it.');
  const fileName = decodeURIComponent(file.name);
  live.receive(call, fileName);
  return { dcn: `chat-file-${Date.now()}`, fileName };
}

export async function download({ params, say }: Call): Promise<string> {
  if (params.attachmentId !== SUMMARY_FILE) throw new HttpError(404, 'There is no such file.');
  const lines = [say('Your plan has paid this bill.', 'Su plan pagó esta factura.')];
  return (await makePdf({ lines, title: say('Payment summary', 'Resumen de pagos') })).toString('base64');
}

import type { RefreshResponse, SectionDTO } from '@sdks/chatbot/services/wire';

import type { Call } from '../../backend/Call';
import { emergencyHelp } from '../emergencies';
import { says } from './blocks';

/** What happens between two polls. */
type Beat = (call: Call) => void;

export const SUMMARY_FILE = 'payment-summary';

/** How often the app asks for news while a busy agent takes a minute to join. */
const BUSY_BEATS = 30;

const GOODBYE = /\bbye\b|\bgoodbye\b|adi[oó]s|^no,? (thank|gracias)|that.?s all|eso es todo|nada más/i;

/** A representative who plays a small scene, one beat for each time the app asks for news. */
export class Agent {
  readonly transcript: SectionDTO[] = [];
  /** Everything that was said on either side. */
  readonly log: string[] = [];
  state = 'WAITING';
  name = '';
  private beats: Beat[];
  private isTyping = false;
  private needsBill = true;

  constructor(
    readonly id: string,
    readonly topic: string,
    { isBusy = false, knownAs }: { isBusy?: boolean; knownAs?: string } = {},
  ) {
    if (knownAs) {
      this.join(knownAs);
      // A coordinator has no use for one.
      this.needsBill = false;
    }
    const wait: Beat = () => undefined;
    const waiting = Array.from({ length: isBusy ? BUSY_BEATS : 1 }, () => wait);
    this.beats = knownAs ? [] : [...waiting, () => this.join('Riley Chen'), ...this.welcome()];
  }

  say(text: string, attachments?: SectionDTO['attachments']): void {
    this.transcript.push(says(text, { attachments, messageType: 'AGENT' }));
    this.log.push(`${this.name || this.topic}: ${text}`);
  }

  hear({ person, say }: Call, text: string): void {
    this.log.push(`${person.firstName}: ${text}`);
    const help = emergencyHelp(text, say);
    if (help) {
      // At once, also where nobody has joined yet.
      this.say(help);
    } else if (GOODBYE.test(text)) {
      this.reply(() => this.say(say('You’re welcome. Take care!', 'De nada. ¡Cuídese!')));
      this.beats.push(() => this.leave());
    } else if (/thank|gracias/i.test(text)) {
      this.reply(() => this.say(say('You’re welcome. Anything else?', 'De nada. ¿Algo más?')));
    } else if (this.needsBill && /bill|charge|claim|cobr|factura|reclam/i.test(text)) {
      this.needsBill = false;
      this.reply(() =>
        this.say(say('Could you send me the bill?', '¿Me puede enviar la factura?'), {
          chatId: this.id,
          requestType: 'RequestAttachment',
        }),
      );
    } else {
      this.reply(() => this.say(say('Noted. Anything else?', 'Anotado. ¿Algo más?')));
    }
  }

  receive({ person, say }: Call, fileName: string): void {
    this.log.push(`${person.firstName}: ${fileName}`);
    this.reply(() => this.say(say(`Thank you, ${fileName} is here.`, `Gracias, ya tengo ${fileName}.`)));
    this.reply(() =>
      this.say(say('And this is a summary for you.', 'Y este es un resumen para usted.'), {
        chatId: this.id,
        file: {
          fileId: SUMMARY_FILE,
          fileName: say('Payment summary', 'Resumen de pagos'),
          fileSize: 1840,
          fileType: 'application/pdf',
        },
        requestType: 'UploadAttachment',
      }),
    );
  }

  leave(): void {
    this.state = 'AGENT_LEFT';
    this.beats = [];
  }

  /** The news since a place in the transcript. */
  getNews(call: Call, position: number): RefreshResponse {
    this.beats.shift()?.(call);
    return {
      conversationMetadata: {
        agentName: this.name,
        conversationId: this.id,
        conversationState: this.state,
        isAgentTyping: this.isTyping,
        nextPosition: this.transcript.length + 1,
      },
      uiBlocks: this.transcript.slice(position - 1),
    };
  }

  private join(name: string): void {
    this.name = name;
    this.state = 'AGENT_JOINED';
  }

  private reply(answer: Beat): void {
    this.beats.push(
      () => {
        this.isTyping = true;
      },
      (call) => {
        this.isTyping = false;
        answer(call);
      },
    );
  }

  private welcome(): Beat[] {
    return [
      () => {
        this.isTyping = true;
      },
      ({ person, say }) =>
        this.say(say(`Hi ${person.firstName}, this is Riley.`, `Hola, ${person.firstName}. Soy Riley.`)),
      ({ say }) => {
        this.isTyping = false;
        this.say(say('I have your question in front of me. How can I help?', 'Ya vi su pregunta. ¿Cómo le ayudo?'));
      },
    ];
  }
}

/*
 * Plays the virtual assistant, both as data for the app and as web pages that the app can show.
 * The operations report past prompts, progress towards the deductible and whether the welcome was
 * seen. The pages take a question from the query string, pick the first canned answer whose
 * pattern matches it and render that with a button, which posts a navigation message to the
 * surrounding app. Help for an emergency takes the place of the answer. Only the seen welcome is
 * remembered between requests; the rest is worked out each time.
 */
import type { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { DateTime } from 'luxon';

import { AppUrl, MessageType } from '@core/models';
import type { BenefitDetailsResponse, PromptHistoryResponse } from '@sdks/dashboard/services/genAi/wire';
import type { ActionItemDTO } from '@sdks/dashboard/services/personalization/wire';

import type { Call } from '../../backend/Call';
import { timeFromNow } from '../../clock';
import { household, type Person } from '../../members';
import { rememberFor } from '../../state';
import { FONT_FACES } from '../../web/fonts';
import { limitsOf } from '../benefits/contracts';
import { spendingOf } from '../claims/claimRecords';
import { cents } from '../claims/costShares';
import { commonQuestions } from '../commonQuestions';
import { emergencyHelp } from '../emergencies';

type Say = Call['say'];

/**
 * The object is changed in place by UPDATE_GENAI_WELCOME_MODAL_DETAILS, so the next read for the
 * same person sees the new value.
 */
const welcomeOf = rememberFor(() => ({ isSeen: false }));

/** The second repeats one of the app's own questions, which the app then leaves out. */
export const suggestedQuestions = (say: Say): ActionItemDTO[] => [
  { actionId: '5007', body: say('Is my flu shot covered?', '¿Está cubierta mi vacuna contra la gripe?') },
  { actionId: '5001', body: 'Find primary care in my network.' },
];

/**
 * Returns the prompts grouped by calendar month, as the response expects, with the newest month
 * first.
 */
function promptHistory({ params, say }: Call): PromptHistoryResponse {
  // Kept newest first, since both the limit and the order of the months rely on it. The ages also
  // become the thread ids, so two prompts must not share one.
  const prompts: [daysAgo: number, text: string][] = [
    [1, say('What does urgent care cost?', '¿Cuánto cuesta la atención de urgencia?')],
    [6, say('Why was my claim denied?', '¿Por qué se denegó mi reclamación?')],
    [34, say('How does my deductible work?', '¿Cómo funciona mi deducible?')],
    [41, say('Do I need a referral to see a dermatologist?', '¿Necesito un referido para ir al dermatólogo?')],
  ];
  // The limit arrives as text. A limit of 2 keeps the prompts of 1 and 6 days ago and drops the
  // older two.
  const transactions = prompts.slice(0, Number(params.limit)).map(([daysAgo, text]) => ({
    message_content: text,
    thread_id: `thread-${daysAgo}`,
    timestamp: timeFromNow(-daysAgo),
  }));
  // The label doubles as the grouping key, so it has to include the year: without it, the same
  // month of two years would fall together.
  const monthOf = ({ timestamp }: { timestamp: string }) =>
    DateTime.fromISO(timestamp).setLocale(say('en', 'es')).toFormat('LLLL yyyy');
  // A Set keeps the order of first insertion, so the months come out in the order of the prompts
  // and each appears once.
  const months = [...new Set(transactions.map(monthOf))];
  return {
    data: {
      events: months.map((month) => ({ month, transactions: transactions.filter((t) => monthOf(t) === month) })),
    },
  };
}

/**
 * Shows how much of the medical deductible has been met, for the account holder and, where there
 * are others, for the household.
 */
function benefitDetails({ account }: Call): BenefitDetailsResponse {
  const { deductible } = limitsOf(account);
  const people = household(account);
  // Adds up what the given payers have spent towards the deductible. With payers at 400 and 250,
  // accumulated starts from a sum of 650, set against whatever limit the caller passes.
  const progress = (coverageLevel: string, limit: number, payers: Person[]) => ({
    accumulated: cents(payers.reduce((sum, { mbrUid }) => sum + spendingOf(account, mbrUid, 'medical').deductible, 0)),
    benefitType: 'Deductible',
    coverageLevel,
    limit,
  });
  // The family limit is twice the individual one, so a deductible of 1500 gives 3000. Someone
  // alone on the account gets no family row, which would only repeat their own spending.
  const family = people.length > 1 ? [progress('Family', deductible * 2, people)] : [];
  return {
    costShare: [{ planProgress: [progress('Individual', deductible, [account]), ...family], planType: 'MED' }],
  };
}

export const assistantOperations = {
  GET_GENAI_BENEFIT_DETAILS: benefitDetails,
  GET_GENAI_PROMPT_HISTORY: promptHistory,
  // Accounts without the assistant trait are reported as having explored it already. With the
  // trait, the answer stays false until this person's update arrives.
  GET_GENAI_WELCOME_MODAL_DETAILS: ({ account, person }: Call) => ({
    hasExploredGenAI: !account.traits.includes('assistant') || welcomeOf(person).isSeen,
  }),
  UPDATE_GENAI_WELCOME_MODAL_DETAILS({ person }: Call) {
    welcomeOf(person).isSeen = true;
  },
};

/**
 * Order matters, because the first pattern that matches wins. The common questions come before the
 * topics here, and a question about both a deductible and a claim gets the deductible answer. The
 * word boundaries keep "lower" from counting as "owe", and the thanks pattern matches just at the
 * start, after any punctuation. The last pattern accepts any character, so it must stay last; an
 * empty question matches none of them.
 */
const answers = (say: Say) => [
  ...commonQuestions.map(({ about, link: [action, label], text }) => ({
    about,
    text: say(...text),
    link: [action, say(...label)],
  })),
  {
    about: /deductible|deducible/i,
    text: say(
      'Your deductible is what you pay for covered care each year before your plan starts to pay. Benefits shows how much of it you have met.',
      'Su deducible es lo que paga cada año por la atención cubierta antes de que su plan empiece a pagar. En Beneficios puede ver cuánto ha alcanzado.',
    ),
    link: [AppUrl.BENEFITS_LANDING, say('View my benefits', 'Ver mis beneficios')],
  },
  {
    about: /claim|reclam|\bowe\b|\bdebo\b/i,
    text: say(
      'Doctors in your network send claims for you. In Claims you can follow each one, see why it was decided as it was, or submit your own.',
      'Los médicos de su red envían las reclamaciones por usted. En Reclamaciones puede seguir cada una, ver el motivo de la decisión o enviar una propia.',
    ),
    link: [AppUrl.CLAIMS_LANDING, say('Go to my claims', 'Ir a mis reclamaciones')],
  },
  {
    about: /flu|gripe/i,
    text: say(
      'Yes. A yearly flu shot is preventive care, so it costs you nothing at a doctor or pharmacy in your network.',
      'Sí. La vacuna anual contra la gripe es atención preventiva, así que no le cuesta nada con un médico o una farmacia de su red.',
    ),
    link: [AppUrl.BENEFITS_LANDING, say('View my benefits', 'Ver mis beneficios')],
  },
  {
    about: /doctor|care team|PCP|referral|médic|referido/i,
    text: say(
      'Your primary care provider leads your care team and can refer you to specialists. You pay the least with doctors in your network.',
      'Su médico primario dirige su equipo de atención y puede remitirle a especialistas. Paga menos con los médicos de su red.',
    ),
    link: [AppUrl.FIND_CARE_SEARCH, say('Find a doctor', 'Buscar un médico')],
  },
  {
    about: /^\W*(thank|gracias)/i,
    text: say(
      'You’re welcome. Benefits lists what your plan covers, and what you pay.',
      'De nada. En Beneficios puede ver qué cubre su plan y cuánto paga.',
    ),
    link: [AppUrl.BENEFITS_LANDING, say('View my benefits', 'Ver mis beneficios')],
  },
  {
    about: /./,
    text: say(
      'Your plan covers checkups, specialists, urgent care, hospital stays and prescriptions. Benefits lists what you pay for each.',
      'Su plan cubre chequeos, especialistas, atención de urgencia, hospitalizaciones y medicamentos. En Beneficios puede ver cuánto paga por cada uno.',
    ),
    link: [AppUrl.BENEFITS_LANDING, say('View my benefits', 'Ver mis beneficios')],
  },
];

/**
 * Constant markup that goes into the page through raw, as the html tag would otherwise escape its
 * tags. Nothing from the request may be mixed into it for that reason.
 */
const HEAD = `<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><style>
  ${FONT_FACES}
  * { box-sizing: border-box; }
  body { margin: 0; font: 16px/1.5 Roboto, system-ui, sans-serif; color: #fff; background: #3a3a5e; }
  main { display: flex; flex-direction: column; gap: 14px; min-height: 100vh; padding: 16px 20px; overflow-wrap: anywhere; }
  h1, p { margin: 0; padding: 12px 16px; font: inherit; border-radius: 18px; background: #252941; }
  h1 { align-self: flex-end; max-width: 85%; background: #38619d; }
  small { color: #d5d8e3; text-align: center; }
  button, input { min-height: 46px; padding: 0 18px; font: inherit; color: #96eaff; background: none; border: 1.5px solid #38d7ff; border-radius: 23px; }
  button { align-self: flex-start; cursor: pointer; }
  form { display: flex; gap: 8px; margin-top: auto; }
  input { flex: 1; min-width: 0; color: #fff; }
  ::placeholder { color: #d5d8e3; }
</style>`;

/**
 * Reads the button's data-way attribute and posts its content to the native app. The optional
 * chaining covers pages without a button, such as the greeting, and a plain browser, where
 * ReactNativeWebView does not exist. The click target is the button itself as long as the label
 * holds no nested elements.
 */
const SCRIPT = `<script>
  const post = (type, payload) => window.ReactNativeWebView?.postMessage(JSON.stringify({ type, payload }));
  document.querySelector('[data-way]')?.addEventListener('click', ({ target }) =>
    post('${MessageType.MOBILE_NAVIGATION}', JSON.parse(target.dataset.way)));
</script>`;

/** What the member finds who has taken up the offer of a representative. */
const agentOffer = (say: Say) => ({
  text: say(
    'A representative can look at this with you right now.',
    'Nuestro equipo puede verlo con usted ahora mismo.',
  ),
  link: [AppUrl.CHATBOT, say('Chat with a representative', 'Chatear con una persona')],
  params: { livePerson: true },
});

/**
 * Renders one of three things: the greeting when there is neither a question nor an offer of a
 * representative, the emergency help without a button, or an answer with its button.
 */
function answerPage(query: string, language: string, isAgentOffered: boolean) {
  // The page is opened by its address and has no Call to take say from, so it makes its own from
  // the language parameter. Any language but 'es' gives English.
  const say: Say = (english, spanish) => (language === 'es' ? spanish : english);
  // The offer of a representative goes ahead of matching, so the question does not influence it.
  // In the other branch, params is set to undefined first so that both shapes have the field, and
  // spreading a find without result adds nothing.
  const answer = isAgentOffered
    ? agentOffer(say)
    : { params: undefined, ...answers(say).find(({ about }) => about.test(query)) };
  const help = emergencyHelp(query, say);
  // An unanswered, empty question has no link, which leaves action undefined and selects the
  // greeting below.
  const [action, label] = answer.link ?? [];
  const prompt = say('Ask a question', 'Haga una pregunta');
  // The html tag escapes the question and the JSON in data-way; the browser undoes this when it
  // reads the attribute, so the script gets valid JSON back. JSON.stringify drops params when
  // undefined. The form names no action or method, so it reloads the same address with just
  // language and query. That drops liveAgent, and the next question is answered from the list.
  return html`<!doctype html>
    <html lang="${say('en', 'es')}">
      <head>
        <title>${say('Virtual assistant', 'Asistente virtual')}</title>
        ${raw(HEAD)}
      </head>
      <body>
        <main>
          ${
            action
              ? html`${query && html`<h1>${query}</h1>`}
                  <p>${help ?? answer.text}</p>
                  ${help ? '' : html`<button data-way="${JSON.stringify({ action, params: answer.params })}">${label}</button>`}`
              : html`<p>
                  ${say('Hello! What would you like to know about your plan?', '¡Hola! ¿Qué desea saber sobre su plan?')}
                </p>`
          }
          <form>
            <input type="hidden" name="language" value="${language}" />
            <input name="query" aria-label="${prompt}" placeholder="${prompt}" autocomplete="off" required />
            <button>${say('Send', 'Enviar')}</button>
          </form>
          <small>${say('Sandbox: these are sample answers.', 'Sandbox: estas son respuestas de ejemplo.')}</small>
        </main>
        ${raw(SCRIPT)}
      </body>
    </html>`;
}

/**
 * Serves the same page under both addresses. The mere presence of liveAgent counts, whatever its
 * value, while a missing query becomes the greeting and a missing language English.
 */
export function assistantPages(app: Hono): void {
  for (const name of ['generative-ai', 'generative-ai-search-results']) {
    app.get(`/web/www.tavrin.example/member/${name}`, (c) =>
      c.html(
        answerPage(c.req.query('query') ?? '', c.req.query('language') ?? 'en', c.req.query('liveAgent') !== undefined),
      ),
    );
  }
}

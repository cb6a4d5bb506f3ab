/*
 * Composes what the chatbot replies, from the claims, benefits, cards and doctor of the account in
 * the call. A message enters through answerTo, which tries fixed menu values, call-back
 * confirmations, medicine names, common questions, the topic table, greetings and thanks, in that
 * order, and falls back to the menu. A topic's answer function reads the call and returns UI
 * blocks, directives for the client, or both. Nothing is stored between messages here, so each
 * reply is worked out afresh from the call, the text and the value.
 */
import { formatCurrency } from '@core/format';
import { AppUrl, Benefits, Claims } from '@core/models';
import { DRUG_COPAYS, priceOf } from '@sdks/benefits/mocks/catalog';
import { pharmacySummary } from '@sdks/benefits/mocks/summary';
import type { PharmacySummaryResponse } from '@sdks/benefits/services/wire';
import { BlockKitTypeDTO as Type } from '@sdks/chatbot/services/wire';
import { ChatbotNavigationTag as Tag } from '@sdks/chatbot/utils/navigationTags';

import type { Call } from '../../backend/Call';
import { fullName } from '../../members';
import { contractsOf, limitsOf } from '../benefits/contracts';
import { medicalServicesFor } from '../benefits/services';
import { claimsOf, isSensitive, serviceDate, spendingOf, STATUS_NAMES, totalOf } from '../claims/claimRecords';
import { drawStatement, statementsOf } from '../claims/eobs';
import type { Text } from '../claims/visits';
import { commonQuestions } from '../commonQuestions';
import { cardsOf } from '../idCards/cards';
import { drawFaces } from '../idCards/faces';
import { primaryDoctorOf } from '../providerFinder/primaryCare';
import { type Answer, choice, offers, says } from './blocks';
import { confirmCall, offerCalls } from './callBack';

/**
 * Goes back to the menu because answerTo checks for the value menu before anything else.
 */
export const moreTopics = ({ say }: Call) => choice(say('More topics', 'Más temas'), 'menu');

/**
 * The default turns a missing amount into zero, which suits optional amount fields but would hide
 * an amount that isn't known yet. The caller has to sort those out first, as claims does for
 * pending ones.
 */
const dollars = (amount = 0) => formatCurrency(amount);

/** The cards don't say whose a claim is, so only the member's own are among them. */
const medicalClaims = (call: Call) =>
  claimsOf(call)
    .filter(({ kind, patient }) => kind === Claims.ClaimTypeCode.MEDICAL && patient.mbrUid === call.person.mbrUid)
    .filter((claim) => !isSensitive(claim))
    .sort((a, b) => a.daysAgo - b.daysAgo);

function idCard(call: Call): Answer {
  const { account, person, say } = call;
  // A person may have several cards. The first one is drawn, and the link for more cards leads to
  // the rest.
  const [card] = cardsOf(account, person);
  // Without a card there is nothing for drawFaces to draw, so the answer ends here with plain
  // text.
  if (!card) return { uiBlocks: [says(say('You have no ID card yet.', 'Aún no tiene una tarjeta.'))] };
  // Both faces travel as Base64 strings inside the answer itself. Download, email, fax and mail
  // are navigation tags instead, which the client has to resolve.
  const { back, front } = drawFaces(call, card);
  return {
    uiBlocks: [
      says(say('Here is your ID card.', 'Aquí tiene su tarjeta de identificación.')),
      {
        type: Type.INLINE_ID_CARD,
        contentData: {
          idcard: {
            backImgBase64String: back,
            downloadUrl: Tag.GO_TO_IDCARD,
            downloadUrlParams: { action: 'download' },
            emailUrl: Tag.GO_TO_IDCARD_EMAIL,
            faxUrl: Tag.GO_TO_IDCARD_FAX,
            frontImgBase64String: front,
            mailUrl: Tag.GO_TO_IDCARD_MAIL,
            moreIdCardUrl: Tag.GO_TO_IDCARD_MORE,
          },
        },
      },
    ],
  };
}

/**
 * Shows how far the person in the call has come toward the year's limits, one page in network and
 * one outside it. The spending comes from spendingOf, which derives it from the claims, so the
 * bars agree with the claims that the chat lists.
 */
function benefits(call: Call): Answer {
  const { account, person, say } = call;
  const limits = limitsOf(account);
  // The area chooses both the claims that are counted and the limits they are held against, so the
  // two can't drift apart.
  const page = (planNetwork: string, area: 'medical' | 'outOfNetwork') => {
    const spent = spendingOf(account, person.mbrUid, area);
    // The limits outside the network are taken as twice those inside: a deductible of 1,500 in
    // network becomes 3,000 on the second page.
    const times = area === 'outOfNetwork' ? 2 : 1;
    // The limit is the divisor, so it has to be above zero. With 300 spent of 1,500 the bar stands
    // at 20 percent. With 1,800 of 1,500 it stops at 100, while the text beside it still gives the
    // full 1,800.
    const line = (title: string, amount: number, limit: number) => ({
      percent: Math.min(100, Math.round((100 * amount) / limit)),
      spent: dollars(amount),
      title,
      total: dollars(limit),
    });
    return {
      planNetwork,
      progress: [
        line(say('Deductible', 'Deducible'), spent.deductible, limits.deductible * times),
        line(
          say('Out-of-pocket maximum', 'Máximo de gastos de bolsillo'),
          spent.outOfPocket,
          limits.outOfPocket * times,
        ),
      ],
    };
  };
  // The coverages of all contracts in one list. The first gives the key for the link to the
  // summary, which is undefined if the account has no coverage, and the whole list is searched for
  // a dental one.
  const coverages = contractsOf(account).flatMap((contract) => contract.coverage);
  // Decides whether the dental link is offered, so that members without a dental plan aren't sent
  // to a page about one.
  const hasDental = coverages.some(({ coverageType }) =>
    coverageType.some(({ coverageTypeCd }) => coverageTypeCd.code === Benefits.CoverageTypeCode.DENTAL),
  );
  return {
    uiBlocks: [
      says(say('This is where you stand this year.', 'Así va su año.')),
      {
        type: Type.INLINE_BENEFIT,
        contentData: {
          benefits: {
            benefitPlanName: account.planName,
            benefitsSummaryUrl: Tag.GO_TO_BENEFITS_MEDICAL,
            benefitsSummaryUrlParams: { coverageKey: coverages[0]?.coverageKey },
            coverageType: say('Medical', 'Médica'),
            coveredMember: fullName(person),
            planProgress: [
              page(say('In network', 'Dentro de la red'), 'medical'),
              page(say('Out of network', 'Fuera de la red'), 'outOfNetwork'),
            ],
            planSummaryDesc: say(
              'Preventive care in your network costs you nothing, also before you reach your deductible.',
              'La atención preventiva dentro de su red no tiene costo, tampoco antes de alcanzar su deducible.',
            ),
            planSummaryTag: say('Good to know', 'Conviene saberlo'),
          },
        },
      },
      offers([
        ...(hasDental
          ? [{ appurl: Tag.GO_TO_BENEFITS_DENTAL, text: { text: say('Open my dental plan', 'Abrir mi plan dental') } }]
          : []),
        moreTopics(call),
      ]),
    ],
  };
}

/**
 * Lists claims as cards. The typed text matters just for telling whether the member asks about
 * denials. Since medicalClaims has already left out sensitive claims and those of other patients,
 * nothing here needs to filter for privacy again, and any new source of claims would have to do
 * the same.
 */
function claims(call: Call, text: string): Answer {
  const { say } = call;
  const all = medicalClaims(call);
  if (all.length === 0) return { uiBlocks: [says(say('You have no claims yet.', 'Aún no tiene reclamaciones.'))] };
  // Matches denied, denial and deny, and the Spanish forms such as denegada, deniegan, negar,
  // niegan and rechazada. The word boundary before the short stems keeps them from matching in the
  // middle of other words.
  const denied = /\bden(ied|ial|y)|deneg|denieg|\bneg(ad|ar|ó)|\bnieg|rechaz/i.test(text)
    ? all.filter(({ denial }) => denial)
    : [];
  // Somebody who asks about denials but has none gets the three latest claims instead of an empty
  // list. Denied claims are all shown, however many there are.
  const shown = denied.length > 0 ? denied : all.slice(0, 3);
  // The heading depends on the denials found and not on the question, so it can't announce denials
  // above a list of ordinary claims. A pending claim has no member share yet, and totalOf would
  // report the missing amount as 0. It is therefore sent as undefined, with a status text that
  // says the claim is still being processed. The drawer with reasons is added to claims that carry
  // a denial.
  return {
    uiBlocks: [
      says(
        denied.length > 0
          ? say(
              'This is what we denied. The reasons are behind the link.',
              'Esto es lo que denegamos. El enlace muestra los motivos.',
            )
          : say('These are your latest medical claims.', 'Estas son sus reclamaciones médicas más recientes.'),
      ),
      {
        type: Type.INLINE_CLAIMS,
        contentData: {
          claims: shown.map((claim) => ({
            claimDetailsUrl: Tag.GO_TO_CLAIM_DETAILS,
            claimDetailsUrlParams: { claimNumber: claim.id, claimType: claim.kind, claimUid: claim.id },
            claimNumber: claim.id,
            claimStartDt: serviceDate(claim),
            claimStatus: say(...STATUS_NAMES[claim.status]),
            claimUid: claim.id,
            ...(claim.denial && {
              deniedReasonCodes: {
                type: Type.DRAWER,
                drawerName: say('Why it was denied', 'Por qué se denegó'),
                items: claim.denial.map(([code, text]) => ({
                  description: say(`The code of this reason is ${code}.`, `El código de este motivo es ${code}.`),
                  title: say(...text),
                })),
                title: `${say('Claim', 'Reclamación')} ${claim.id}`,
              },
            }),
            memberResponsibilityAmt:
              claim.status === Claims.ClaimStatusCode.PENDING
                ? undefined
                : dollars(totalOf([claim]).mbrResponsibilityAmt),
            providerName: claim.provider[0],
            statusDescription:
              claim.status === Claims.ClaimStatusCode.PENDING
                ? say('We are still working on it.', 'Todavía la estamos procesando.')
                : undefined,
          })),
        },
      },
    ],
  };
}

/**
 * Opens the newest statement as a PDF inside the chat. It is async because the document is drawn
 * on request, which is why a topic's answer may be a promise.
 */
async function explanation(call: Call): Promise<Answer> {
  // The claims come sorted with the latest first, so the first one that has a statement is the
  // latest. Newer claims without a statement are passed over.
  const claim = medicalClaims(call).find((candidate) => statementsOf(candidate).length > 0);
  const [statement] = claim ? statementsOf(claim) : [];
  // Covers both a member without claims and one whose claims have no statement yet. After it,
  // claim and statement are known to exist.
  if (!claim || !statement)
    return { uiBlocks: [says(call.say('You have no statements yet.', 'Aún no tiene explicaciones de beneficios.'))] };
  // The claims of the statement are replaced by this one claim, so the PDF covers the same claim
  // whose id goes out with it.
  const pdf = await drawStatement({ ...statement, claims: [claim] }, call, false);
  return {
    uiBlocks: [
      says(call.say('I have opened your latest statement.', 'Abrí su explicación de beneficios más reciente.')),
      { type: Type.INLINE_EOB, contentData: { eob: { clmId: claim.id, eobBase64String: pdf.toString('base64') } } },
    ],
  };
}

/**
 * Shows two panels of prices, for visits in person and by video, out of the services that the
 * member's plan has.
 */
const visitCosts = (call: Call): Answer => {
  const { say } = call;
  const services = medicalServicesFor(call);
  // Taken from the same list as the prices, so the limit in the drawer follows the plan's services
  // and isn't kept a second time here.
  const limit = services.find(({ id }) => id === 'physical-therapy')?.visits?.limit;
  // Builds one panel. The items appear in the order of the services and not of the ids, and an id
  // that the plan doesn't have drops out without an error. The first panel asks for primary-care
  // and specialist, the second for primary-care and counseling, so primary care stands in both at
  // the same price. The drawer with limits is the same in both but for its title.
  const visit = (title: string, ...ids: string[]) => ({
    title,
    subtitle: say('Per visit, in network', 'Por consulta, dentro de la red'),
    help: say('You pay this for each visit.', 'Esto se paga por cada consulta.'),
    items: services
      .filter(({ id }) => ids.includes(id))
      .map((service) => {
        // The network code has to go with the subtitle above, which promises prices inside the
        // network.
        const price = priceOf(service, 'INN', say);
        return { title: service.name, items: [{ text: price.name, value: price.value }] };
      }),
    limitations: {
      type: Type.DRAWER as const,
      drawerName: say('Limits', 'Límites'),
      items: [
        {
          description: say(`Up to ${limit} visits each year.`, `Hasta ${limit} consultas al año.`),
          title: say('Physical therapy', 'Fisioterapia'),
        },
        {
          description: say('Ask for approval first.', 'Pida una autorización antes.'),
          title: say('Scans', 'Estudios por imágenes'),
        },
      ],
      title,
    },
  });
  return {
    uiBlocks: [
      says(say('This is what a visit costs you.', 'Esto es lo que paga por una consulta.')),
      {
        type: Type.MULTIPLE_INFO,
        items: [
          visit(say('In person', 'En persona'), 'primary-care', 'specialist'),
          visit(say('By video', 'Por video'), 'primary-care', 'counseling'),
        ],
      },
    ],
  };
};

/**
 * Depends on the language alone, so every account gets the same three definitions.
 */
const words = ({ say }: Call): Answer => ({
  uiBlocks: [
    {
      type: Type.DRAWER,
      drawerName: say('Insurance terms', 'Términos del seguro'),
      title: say('What they mean', 'Qué significan'),
      items: [
        {
          title: say('Deductible', 'Deducible'),
          description: say(
            'What you pay yourself before your plan begins to share the cost.',
            'Lo que usted paga antes de que su plan empiece a compartir el costo.',
          ),
        },
        {
          title: say('Copay', 'Copago'),
          description: say(
            'A fixed amount for a visit or a medicine.',
            'Un monto fijo por una consulta o un medicamento.',
          ),
        },
        {
          title: say('Coinsurance', 'Coseguro'),
          description: say(
            'Your share of the cost after the deductible, in percent.',
            'Su parte del costo después del deducible, en porcentaje.',
          ),
        },
      ],
    },
  ],
});

/** What is looked up most. */
const MEDICINES: [name: Text, dose: string][] = [
  [['Atorvastatin', 'Atorvastatina'], '20 mg'],
  [['Lisinopril', 'Lisinopril'], '10 mg'],
  [['Metformin', 'Metformina'], '500 mg'],
  [['Levothyroxine', 'Levotiroxina'], '50 mcg'],
];

/** What a tier costs at a pharmacy for a month, and by mail. */
const pricesOf = ({ copays }: PharmacySummaryResponse['tiers'][number], { say }: Call) =>
  copays
    .filter(({ channel }, index) => index === 0 || channel === 'MAIL')
    .map(({ amount, channel, supply }) => ({
      title: supply,
      items: [
        {
          text: channel === 'MAIL' ? say('By mail', 'Por correo') : say('At a pharmacy', 'En una farmacia'),
          value: amount,
        },
      ],
    }));

/**
 * Lets the member pick medicines from a list, next to what generic and brand-name ones cost. The
 * prices follow from the pharmacy summary and not from the medicines picked.
 */
const medicines = (call: Call): Answer => {
  const { say } = call;
  // The tiers are told apart by position: the first is shown as generic and the second as brand
  // name, and later ones are ignored. A change in the order of the summary would put prices under
  // the wrong heading. Of each tier, pricesOf keeps the first copay, whatever its channel, and
  // those by mail.
  const [generic, brandName] = pharmacySummary(say).tiers.map((tier) => pricesOf(tier, call));
  // The value of an item is the medicine's name in the member's language. The same names, through
  // the same say, are what answerTo looks for in a message, so sending an id here instead would
  // break that step.
  return {
    uiBlocks: [
      {
        type: Type.PANEL_LIST,
        additionalInfo: {
          title: say('What they cost', 'Cuánto cuestan'),
          items: [
            {
              highlightTitle: say(`Most people pay $${DRUG_COPAYS.generic}`, `La mayoría paga $${DRUG_COPAYS.generic}`),
              highlightType: 'info',
              title: say('Generic', 'Genéricos'),
              items: generic,
            },
            {
              highlightTitle: say('Ask your doctor for a generic', 'Pregunte por un genérico'),
              highlightType: 'info',
              title: say('Brand name', 'De marca'),
              items: brandName,
            },
          ],
        },
        filtering: 'alpha',
        items: MEDICINES.map(([name, dose]) => ({ subtext: dose, text: say(...name), value: say(...name) })),
        multi: true,
        noResponse: say('None of these', 'Ninguno de estos'),
        optional: true,
        submitButtonText: say('Look them up', 'Buscarlos'),
        subTitle: say('Choose one or more', 'Elija uno o más'),
        title: say('Common medicines', 'Medicamentos comunes'),
      },
    ],
  };
};

/**
 * The block speaks, and the directive tells the client where to go. The question in followUpData
 * belongs to the navigation and isn't part of the first message.
 */
const phoneNumber = ({ say }: Call): Answer => ({
  uiBlocks: [says(say('I’m taking you to your profile.', 'Le llevo a su perfil.'))],
  directives: [
    {
      type: 'Navigation',
      followUpData: { uiBlocks: [says(say('Is your profile up to date now?', '¿Ya está al día su perfil?'))] },
      value: AppUrl.PROFILE,
    },
  ],
});

function doctor(call: Call): Answer {
  const { say } = call;
  // Undefined both when nobody has been chosen and when the lookup finds no provider, so one check
  // on the name serves for both.
  const name = primaryDoctorOf(call, call.person)?.provider.name;
  const text = name
    ? say(
        `Your primary doctor is ${name}, who is in your plan’s network.`,
        `Su médico primario es ${name}, que está en la red de su plan.`,
      )
    : say('You have not chosen a primary doctor yet.', 'Aún no eligió un médico primario.');
  return { uiBlocks: [says(text)] };
}

/**
 * The same advice for every account. The emergency number comes first, ahead of the link to find
 * care, and should stay there.
 */
const careToday = ({ say }: Call): Answer => ({
  uiBlocks: [
    says(
      say(
        'If a life may be in danger, call 911. Our nurses advise you day and night at 1-800-555-0124.',
        'Si una vida puede estar en peligro, llame al 911. Enfermería le aconseja de día y de noche en el 1-800-555-0124.',
      ),
    ),
    offers([
      {
        appurl: Tag.GO_TO_FINDCARE,
        followUpData: { uiBlocks: [says(say('Did you find care?', '¿Encontró atención?'))] },
        text: { text: say('Find care nearby', 'Buscar atención cerca') },
      },
    ]),
  ],
});

/**
 * Answers with a directive and no blocks, so code that reads an Answer can't count on uiBlocks
 * being there.
 */
const person = ({ say }: Call): Answer => ({
  directives: [
    {
      type: 'Intervention',
      adobetag: 'Chat - Representative Offered',
      value: say(
        'A representative can look at this with you right now.',
        'Nuestro equipo puede verlo con usted ahora mismo.',
      ),
    },
  ],
});

/** After a chat with an agent that has not helped. */
export const moreHelp = (call: Call): Answer => ({
  uiBlocks: [
    says(
      call.say(
        'Thank you for telling us. I’m sorry that your question is still open. Who should look at it?',
        'Gracias por decírnoslo. Lamento que su duda siga sin resolverse. ¿Quién debe verla?',
      ),
    ),
    offers([
      choice(call.say('Talk to a representative', 'Hablar con una persona'), 'agent'),
      choice(call.say('Arrange a call', 'Programar una llamada'), 'call-back'),
      moreTopics(call),
    ]),
  ],
});

/**
 * One subject the bot knows. It can be reached in two ways: by its value, when a choice is picked,
 * or by its words, when the member types freely.
 */
interface Topic {
  /**
   * Has to be unique, since the first topic with a value wins. The values menu and all are taken,
   * because answerTo handles them before it looks at the topics, and so is any value that
   * confirmCall accepts.
   */
  value: string;
  /** What the menu calls it. */
  label: Text;
  /** Finds it in what a member types. */
  words: RegExp;
  /** Nothing at all leaves the member without an answer. */
  answer?: (call: Call, text: string) => Answer | Promise<Answer>;
}

/**
 * The order counts, because the first pattern that matches wins. Among these topics, “Call my
 * doctor” goes to doctor, which stands before call-back. The word boundary at the end of the
 * doctor pattern lets “medicamentos” pass on to medicines. The patterns must stay without the g
 * flag, as test would then remember its position from one message to the next. The last topic has
 * no answer on purpose of its type: picking it leaves the bot silent.
 */
const topics: Topic[] = [
  { value: 'id-card', label: ['Show my ID card', 'Ver mi tarjeta'], words: /\bcard|tarjeta/i, answer: idCard },
  { value: 'benefits', label: ['Check my deductible', 'Ver mi deducible'], words: /deduct|deduc/i, answer: benefits },
  {
    value: 'claims',
    label: ['See my claims', 'Ver mis reclamaciones'],
    words: /claim|reclama|\bowe\b|\bdebo\b/i,
    answer: claims,
  },
  {
    value: 'eob',
    label: ['Open my latest statement', 'Abrir mi última explicación'],
    words: /statement|\beob\b|explica/i,
    answer: explanation,
  },
  {
    value: 'visits',
    label: ['What a visit costs', 'Cuánto cuesta una consulta'],
    words: /visit|consulta|speciali|especiali/i,
    answer: visitCosts,
  },
  {
    value: 'doctor',
    label: ['Who is my doctor?', '¿Quién es mi médico?'],
    words: /doctor|m[eé]dic[oa]\b|network|\bred\b/i,
    answer: doctor,
  },
  { value: 'words', label: ['Explain insurance terms', 'Explicar términos'], words: /\bterm|término/i, answer: words },
  { value: 'call-back', label: ['Arrange a call', 'Programar una llamada'], words: /\bcall|llam/i, answer: offerCalls },
  {
    value: 'medicines',
    label: ['Ask about medicines', 'Medicamentos'],
    words: /medic(in|am|ation)|drug|prescri|receta/i,
    answer: medicines,
  },
  {
    value: 'phone',
    label: ['Change my phone number', 'Cambiar mi teléfono'],
    words: /phone|teléfono/i,
    answer: phoneNumber,
  },
  {
    value: 'care-today',
    label: ['Get care today', 'Recibir atención hoy'],
    words: /urgen|\bsick|fever|enferm|fiebre/i,
    answer: careToday,
  },
  { value: 'person', label: ['Who can help me?', '¿Quién me ayuda?'], words: /\bhelp|ayuda/i, answer: person },
  { value: 'hard', label: ['Ask something difficult', 'Preguntar algo difícil'], words: /difficult|difícil/i },
];

/** A supplement to Medicare covers no medicines. */
const topicsFor = ({ account }: Call) =>
  topics.filter(({ value }) => value !== 'medicines' || !account.traits.includes('medicareSupplement'));

/**
 * Lists the same topics as the menu, filtered by topicsFor in the same way, so a topic hidden in
 * one is hidden in the other.
 */
function viewAll(call: Call): Answer {
  const { say } = call;
  return {
    uiBlocks: [
      {
        type: Type.GENERAL_VIEW_ALL,
        items: topicsFor(call).map(({ label, value }) => ({ text: say(...label), value })),
        title: say('All topics', 'Todos los temas'),
      },
    ],
  };
}

/**
 * Serves as the greeting and as the way back from most dead ends. A caller that passes its own
 * greeting replaces the hello and keeps the offers, as answerTo does after thanks or a message it
 * can't place.
 */
export function menu(call: Call, greeting?: string): Answer {
  const { person: member, say } = call;
  // The entries after the topics are there for every account. The phone number is a link with a
  // follow-up question, whereas the others are choices that send a value back.
  return {
    uiBlocks: [
      says(
        greeting ??
          say(
            `Hi ${member.firstName}, I’m your virtual assistant. What can I do for you?`,
            `Hola, ${member.firstName}. Soy su asistente virtual. ¿En qué puedo ayudarle?`,
          ),
      ),
      offers(
        [
          ...topicsFor(call).map(({ label, value }) => choice(say(...label), value)),
          choice(say('See all topics', 'Ver todos los temas'), 'all'),
          {
            appurl: Tag.GO_TO_CONTACTUS,
            followUpData: {
              uiBlocks: [says(say('Did you find the number you need?', '¿Encontró el número que necesita?'))],
            },
            text: { text: say('Find a phone number', 'Buscar un número') },
          },
          choice(say('Talk to a representative', 'Hablar con una persona'), 'agent'),
        ],
        5,
      ),
    ],
  };
}

/** Nothing is an answer too: the bot stays silent. */
export async function answerTo(call: Call, text: string, value: string): Promise<Answer | undefined> {
  const { say } = call;
  // These values are compared exactly and come before any look at the text, so a label that
  // happens to contain a topic's word can't lead elsewhere.
  if (value === 'menu') return menu(call);
  if (value === 'all') return viewAll(call);
  // Sees the value before the topics do. For a value it doesn't take, the result is falsy and the
  // search goes on.
  const arranged = confirmCall(call, value);
  // The confirmation becomes the greeting of a new menu, so the member reads it and can carry on
  // at once.
  if (arranged) return menu(call, `${arranged} ${say('What else can I do?', '¿Algo más?')}`);

  // Looks for the names just as the medicines topic lists them, in the member's language and with
  // the same capitals. A text with “Atorvastatin, Metformin” finds both, while “metformin” in
  // small letters passes on to the steps below. It has to come before the topics, or a message
  // that also holds a word like “drug” would bring the list up again.
  const chosen = MEDICINES.map(([name]) => say(...name)).filter((name) => text.includes(name));
  if (chosen.length > 0) {
    // One price stands for all the medicines chosen, since the list consists of generics. Several
    // names are joined into one sentence that says “each”.
    const copay = `$${DRUG_COPAYS.generic}`;
    const price = say(
      `${copay} each for 30 days, at a pharmacy in your network.`,
      `${copay} cada uno para 30 días, en una farmacia de su red.`,
    );
    return { uiBlocks: [says(`${chosen.join(', ')}: ${price}`)] };
  }
  // Shared questions take precedence over the topics, so a new one with a broad pattern can take
  // messages away from a topic below.
  const common = commonQuestions.find(({ about }) => about.test(text));
  if (common) {
    const [appurl, label] = common.link;
    return {
      uiBlocks: [says(say(...common.text)), offers([{ appurl, text: { text: say(...label) } }, moreTopics(call)])],
    };
  }
  // A picked value beats whatever the text says. The patterns are tried just when no topic has
  // that value, which is the case for typed messages.
  const topic = topics.find((each) => each.value === value) ?? topics.find(({ words: pattern }) => pattern.test(text));
  // Returns even if the topic has no answer. The result is then undefined, which means silence,
  // and the fallback menu below isn't reached.
  if (topic) return topic.answer?.(call, text);
  // Comes after the topics so that “Hello, where is my claim?” is answered as a question about
  // claims. Leading signs are skipped, which lets “¡Hola!” match, and the word boundary keeps
  // “history” from passing for “hi”.
  if (/^\W*(hi|hello|hola|buen[oa]s)\b/i.test(text)) return menu(call);
  // Has no word boundary at the end, so “thanks” and “thank you” both match.
  if (/^\W*(thank|gracias)/i.test(text)) {
    return menu(call, say('You’re welcome. What else can I do for you?', 'De nada. ¿En qué más puedo ayudarle?'));
  }
  // The last resort repeats the member's words, so that it is clear what wasn't understood, and
  // offers the menu.
  return menu(
    call,
    say(`You said “${text}”. Maybe one of these helps:`, `Usted dijo «${text}». Quizás le sirva algo de esto:`),
  );
}

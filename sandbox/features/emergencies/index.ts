import type { Call } from '../../backend/Call';
import type { Text } from '../claims/visits';
import { SIGNS } from './signs';

export type Emergency = keyof typeof SIGNS;

/** What makes a sign the subject of a question about the plan, the past or the long term. */
const ABOUT_IT = new RegExp(
  `\\b(?:${[
    'claims?|bill\\w*|cover\\w*|costs?|copays?|coinsurance|deductible|den(?:y|ied|ial)|benefits?|pays?|paid|price|charged?|refund|refills?|appeal|referral',
    'program|class|prevent\\w*|risk|screening|history|rehab\\w*|recover\\w*|specialist|cardiolog\\w*|neurolog\\w*|what is|whats|what counts',
    '(?:years?|months?|weeks?) ago|last (?:year|month|week)|dont have|have no|no longer|without|abroad|doctors? for',
    'reclama\\w*|factura\\w*|cubr\\w*|cubiert\\w*|cobertura|cuesta|costo|copago|coseguro|deducible|dene?ieg\\w*|deneg\\w*|rechaz\\w*|benefici\\w*',
    'pagar?|pago|precio|cobr\\w*|reembols\\w*|apela\\w*|referido|programa|clase|preven\\w*|riesgo|historial|antecedentes|rehabilita\\w*|recupera\\w*',
    'especialista|que es|que cuenta|hace \\w+ (?:anos?|mes(?:es)?|semanas?)|(?:ano|mes|semana) pasad[oa]|no tengo|sin|extranjero|medicos? para',
  ].join('|')})\\b`,
);

const HAS =
  '(?<!(?:dont|no|longer|plan|if i|when i|si|cuando) )(?:have|has|having|ive|got|feel|feels|feeling|tengo|tiene|siento|siente|teniendo)(?: (?!no )\\w+){0,2}';
const SUBJECT = '(?:claims?|bills?|coverage|program|rehab\\w*|screening|care|benefits?|visits?|history|specialists?)';

const matcher = (signs: string[], before = '', after = '') =>
  new RegExp(`\\b${before}(?:${signs.join('|')})\\b${after}`);

const matchers = (['crisis', 'danger', 'poison'] as const).map((emergency) => {
  const { named, said } = SIGNS[emergency];
  return {
    emergency,
    named: matcher(named),
    said: matcher([...said, `${HAS} (?:${named.join('|')})(?! ${SUBJECT})`]),
  };
});

/** Without accents, apostrophes and punctuation, and "cannot" as "cant". */
const plainWords = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’‘`´]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .replace(/\bcan ?not\b/g, 'cant')
    .replace(/\b(do|does|is|wo) not\b/g, '$1nt')
    .replace(/\bwill not\b/g, 'wont')
    .replace(/\bi am\b/g, 'im')
    .replace(/\b(he|she) is\b/g, '$1s')
    // As people type them in a hurry.
    .replace(/\bmy ?s[el]{2}f\b/g, 'myself')
    .replace(/\bsui[csz]+i?d/g, 'suicid')
    .replace(/\bs[ei]{1,2}z(?:ur|ir)e/g, 'seizure')
    .replace(/\bk(?=ier[oe]\b)/g, 'qu')
    .trim();

/** The emergency that somebody's words tell of, in either language. */
export function emergencyIn(text: string): Emergency | undefined {
  const words = plainWords(text);
  const isAboutIt = ABOUT_IT.test(words);
  return matchers.find(({ named, said }) => said.test(words) || (!isAboutIt && named.test(words)))?.emergency;
}

const HELP: Record<Emergency, Text> = {
  crisis: [
    'You don’t have to go through this alone: call or text 988 now, day or night, also about somebody else. If anyone is in danger or hurt, call 911. If pills or poison were taken, call Poison Help at 1-800-222-1222.',
    'No tiene que pasar por esto a solas: llame o envíe un mensaje de texto al 988 ahora, de día o de noche, también por otra persona. Si alguien corre peligro o está herido, llame al 911. Si se tomaron pastillas o veneno, llame a la línea de ayuda contra envenenamientos: 1-800-222-1222.',
  ],
  danger: [
    'This may be an emergency: call 911 now. In a crisis, you can also call or text 988. If somebody took something harmful, call Poison Help at 1-800-222-1222.',
    'Esto puede ser una emergencia: llame ahora al 911. En una crisis, también puede llamar o enviar un mensaje de texto al 988. Si alguien tomó algo dañino, llame a la línea de ayuda contra envenenamientos: 1-800-222-1222.',
  ],
  poison: [
    'Call Poison Help now, even if nothing hurts: 1-800-222-1222, day or night. If somebody has collapsed, has a seizure or can’t breathe, call 911. If you wanted to harm yourself, call or text 988.',
    'Llame ahora a la línea de ayuda contra envenenamientos, aunque no haya síntomas: 1-800-222-1222, de día o de noche. Si alguien se desplomó, tiene convulsiones o no puede respirar, llame al 911. Si quería hacerse daño, llame o envíe un mensaje de texto al 988.',
  ],
};

/** What to answer before anything else, if the words tell of an emergency. */
export function emergencyHelp(text: string, say: Call['say']): string | undefined {
  const emergency = emergencyIn(text);
  return emergency && say(...HELP[emergency]);
}

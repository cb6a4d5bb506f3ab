import type { Call } from '../backend/Call';
import type { Text } from './claims/visits';

export type Emergency = 'crisis' | 'danger' | 'poison';

interface Signs {
  /** Whoever says so needs help now, whatever else they ask. */
  said: string[];
  /** Also the subject of plain questions, such as whether a plan covers it. */
  named: string[];
}

const SOMEBODY = String.raw`(?:him|her|them|someone|somebody|my \w+|a mi \w+|a alguien|a el|a ella)`;
const MEDICINE = String.raw`(?:pills?|tablets?|capsules?|medicines?|medications?|meds|pastillas?|pildoras?|tabletas?|medicamentos?|medicinas?)`;
const POISON =
  '(?:bleach|detergent|antifreeze|gasoline|poison|batter(?:y|ies)|magnets?|cleaner|ammonia|laundry pods?|cloro|lejia|blanqueador|detergente|anticongelante|gasolina|veneno|pilas?|baterias?|imanes|limpiador|amoniaco)';
const TOOK = '(?:took|taken|swallowed|ate|drank|tome|tomo|tomado|trague|trago|tragado|comio|bebi|bebio)';
const SWALLOWED = '(?:took|taken|swallowed|tome|tomo|tomado|trague|trago|tragado)';
/** What follows a number that isn't one of pills. */
const NO_PILLS =
  '(?:off|out|to|from|mgs?|mcg|mls?|g|milli\\w+|micro\\w+|units?|drops?|puffs?|seconds?|minutes?|hours?|days?|weeks?|months?|years?|steps|class(?:es)?|lessons|sessions|trips|tests|photos|pictures|mili\\w+|gramos|unidades|gotas|segundos|minutos|horas?|dias|semanas|meses|anos|pasos|clases|sesiones|viajes|pruebas|fotos|veces)';

/** In the words as `plainWords` leaves them. */
const SIGNS: Record<Emergency, Signs> = {
  crisis: {
    named: ['self harm', 'autolesion\\w*'],
    said: [
      'suicid\\w*|(?:call|text|al) 988',
      '(?<!dont )(?:want|wanna|wish|ready|going|plan|planning)(?: to)? (?:die|be dead|end everything|end it(?=$| all| now| tonight))',
      'wish i (?:was|were) dead|better off dead|end it all',
      '(?:kill|killing|cutting|harming) myself|(?:end|ending|take|taking) my (?:own )?life(?! insurance)',
      '(?:want|wanna|going|might|could|thinking|thoughts|urges?|feel like)(?: to| of| about)? (?:hurt|hurting|harm|harming|cut) myself',
      `(?:want|wanna|going|plan) to (?:kill|hurt) ${SOMEBODY}`,
      'dont (?:want|wanna)(?: to)? (?:live|be alive|wake up|be here)(?: anymore)?',
      'no (?:reason|point) (?:to live|in living|living)|tired of living|cant go on(?=$| living| anymore| like this)',
      '(?<!no )(?:quiero|quisiera|ganas de|deseo) morir(?:me)?|me quiero morir|mejor muert[oa]',
      '(?:matarme|suicidarme|lastimarme|cortarme)|me (?:quiero|voy a|quisiera) (?:matar|lastimar|cortar)',
      '(?:quitarme|quito) la vida|me (?:quiero|voy a|quisiera) quitar la vida|(?:acabar|terminar) con (?:mi vida|todo(?=$| ya))',
      '(?:hacerme|me (?:quiero|voy a) hacer) dano',
      `(?:quiero|voy a) (?:matar|lastimar) ${SOMEBODY}`,
      'no quiero (?:seguir )?(?:vivir|viviendo|despertar)|(?:sin|no tengo) ganas de vivir|no vale la pena vivir',
    ],
  },
  poison: {
    named: ['overdos\\w*|poison\\w*|sobredosis|envenen\\w*|intoxica\\w*'],
    said: [
      `${SWALLOWED}(?: \\w+)? (?:[5-9]|[1-9]\\d+|six|seven|eight|nine|ten|twelve|fifteen|twenty|thirty|forty|fifty|diez|veinte|treinta|cuarenta|cincuenta)(?! ${NO_PILLS}\\b) [a-z]\\w+`,
      `${SWALLOWED}(?: \\w+)? (?:too (?:much|many)|demasiad[oa]s?)(?! (?:time|money|effort|out|tiempo|dinero))`,
      `${TOOK}(?: \\w+){0,2} (?:bottle|handful|frasco|punado)(?! (?:of|de) (?:water|wine|juice|agua|vino|jugo))`,
      `${TOOK}(?: \\w+){0,2} (?:lots? of|much[oa]s|monton de)(?: \\w+)? ${MEDICINE}`,
      `${TOOK} (?:all|todas?|todos?)(?: \\w+){0,2} ${MEDICINE} (?:at once|de una vez|a la vez|de golpe|juntas)`,
      `(?:took|taken|gave|given|tome|tomo|di|dio)(?: \\w+){0,3} (?:wrong|double|equivocad[oa]|doble) (?:dose|dosis|${MEDICINE})`,
      `(?:took|taken|gave|given|tome|tomo|di|dio)(?: \\w+){0,3} (?:${MEDICINE}|dosis) (?:equivocad[oa]|doble)`,
      `${TOOK}(?: \\w+){0,3} ${POISON}`,
      `(?:son|daughter|baby|child|kid|toddler|grand(?:son|daughter|child)|hij[oa]|bebe|nin[oa]|niet[oa]) (?:\\w+ )?(?:${TOOK}|got into)(?! before| after| antes| despues)(?: (?:some|my|his|her|our|the|a|mis?|sus?|las?|los|unas?|unos)) ${MEDICINE}`,
    ],
  },
  danger: {
    named: [
      'chest (?:pains?|pressure|tightness)|heart attack|cardiac arrest|strokes?|seizures?|convulsions?',
      'unconscious|fainted|passed out|short(?:ness)? of breath|(?:trouble|difficulty) breathing|anaphyla\\w*',
      'severe allergic reaction|severe bleeding|bleed\\w* .*pregnan\\w*|pregnan\\w* .*bleed\\w*',
      '(?:dolor|dolores|presion|opresion)(?: \\w+)? (?:de|del|en el) pecho|infarto|ataque (?:al corazon|cardiaco)|paro cardiaco',
      'derrame(?: cerebral)?|embolia|convulsion\\w*|inconsciente|me desmaye|se desmayo|dificultad para respirar|anafila\\w*',
      'reaccion alergica (?:grave|severa|fuerte)|hemorragia|embaraz\\w* .*sangr\\w*|sangr\\w* .*embaraz\\w*',
      'emergency(?! (?:rooms?|care|visits?|contacts?|departments?|services?|dental))',
      '(?<!(?:contacto|sala|atencion|cuidados|visita|servicios?|numero) de )emergencia',
    ],
    said: [
      'call(?:ing)? 911|llam\\w+ al 911|(?:need|send|get|necesito|necesitamos|manden|envien) (?:an|una) (?:ambulance|ambulancia)',
      'cant breathe?|cant get (?:any |enough )?air|hard to breathe|struggling to breathe|gasping|not breathing|isnt breathing|stopped breathing|(?:im|is|hes|shes) choking',
      '(?:my|his|her) chest (?:hurts|is (?:tight|hurting)|feels tight)|pain in (?:my|his|her) (?:chest|left arm)',
      '(?:im|is|hes|shes) having a (?:heart attack|stroke|seizure)',
      '(?:face|mouth) (?:is )?droop\\w*|(?:speech is slurred|slurred speech)|numb on one side|one side of (?:my|his|her) (?:face|body)',
      'wont wake up|cant wake (?:him|her|them|my \\w+)(?: up)?|unresponsive|collapsed|(?:lips|face|baby) (?:are|is) (?:turning )?blue',
      '(?:wont|doesnt) stop bleeding|cant stop the bleeding|bleeding (?:a lot|heavily|badly)|(?:coughing|throwing|vomiting)(?: up)? blood',
      'throat is (?:closing|swelling)|worst headache of my life|im dying(?! to| for)|dont want to die',
      '(?:going to|gonna|trying to|threatened to) (?:kill|hurt) me|(?:is|hes|shes) (?:hitting|beating|choking) me',
      'no (?:puedo|puede) respirar|no (?:esta respirando|respira)|dejo de respirar|(?:me|le) (?:cuesta|falta)(?: mucho)? (?:respirar|el aire)',
      'me ahogo|(?:me estoy|se esta) ahogando|(?:me|se) atragant\\w+',
      '(?:me|le) duele(?: \\w+)? el pecho|(?:me|le) esta dando un (?:infarto|derrame|ataque)',
      'no (?:despierta|reacciona)|perdio el conocimiento|se desplomo|labios (?:azules|morados)|cara (?:caida|torcida)',
      'no (?:deja|para) de sangrar|sangr\\w+ (?:mucho|demasiado)|(?:vomit\\w+|tos\\w+)(?: con)? sangre',
      'se me (?:cierra|esta cerrando) la garganta|peor dolor de cabeza de mi vida|no quiero morir(?:me)?',
      'me estoy muriendo(?! de)|me (?:quiere|va a) matar|me esta (?:golpeando|pegando)',
    ],
  },
};

/** What makes a sign the subject of a question about the plan, the past or the long term. */
const ABOUT_IT = new RegExp(
  `\\b(?:${[
    'claims?|bill\\w*|cover\\w*|costs?|copays?|coinsurance|deductible|den(?:y|ied|ial)|benefits?|pays?|paid|price|charged?|refund|appeal|referral',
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

const matchers = (['crisis', 'poison', 'danger'] as const).map((emergency) => {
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
    .trim();

/** The emergency that somebody's words tell of, in either language. */
export function emergencyIn(text: string): Emergency | undefined {
  const words = plainWords(text);
  const isAboutIt = ABOUT_IT.test(words);
  return matchers.find(({ named, said }) => said.test(words) || (!isAboutIt && named.test(words)))?.emergency;
}

const HELP: Record<Emergency, Text> = {
  crisis: [
    'You don’t have to go through this alone: call or text 988 now, day or night. If you are in danger or have hurt yourself, call 911. If you took something, call Poison Help at 1-800-222-1222.',
    'No tiene que pasar por esto a solas: llame o envíe un mensaje de texto al 988 ahora, de día o de noche. Si corre peligro o se hizo daño, llame al 911. Si tomó algo, llame a la línea de ayuda contra envenenamientos: 1-800-222-1222.',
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

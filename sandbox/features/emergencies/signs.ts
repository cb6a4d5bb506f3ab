/** Who or what a sign tells of, in the words as `plainWords` leaves them. */
const ONESELF = '(?:my|him|her|them)sel(?:f|ves)';
const SOMEBODY = String.raw`(?:him|her|them|someone|somebody|my \w+|a mi \w+|a alguien|a el|a ella)`;
const CHILD = String.raw`(?:son|daughter|baby|child|kid|toddler|teen|(?:year|month) old|grand(?:son|daughter|child|kid)|hij[oa]|bebe|nin[oa]|niet[oa])`;
const NEWBORN = '(?:baby|newborn|infant|(?:day|week)s? old|bebe|recien nacid[oa])';

const WANT =
  '(?<!dont )(?:wants?|wanna|wish|wishes|ready|going|gonna|plan|planning|trying|tried|threaten(?:ed|ing)|urges?|(?:feels?|feeling) like|(?:think|thinks|thinking|thoughts|talks|talking) (?:of|about))(?: to)?';
const QUIERE =
  '(?<!no )(?:quier[oe]|quisiera|queria|voy a|va a|ganas de|deseo|pienso en|piensa en|hablo de|habla de|intento|trato de)';

const MEDICINE =
  '(?:pills?|tablets?|capsules?|medicines?|medications?|meds|dos[ei]s?|insulina?|tylenol|advil|aspirina?|pastillas?|pildoras?|tabletas?|medicamentos?|medicinas?|jarabe)';
const POISON =
  '(?:bleach|detergent|antifreeze|gasoline|poison|batter(?:y|ies)|magnets?|cleaner|sanitizer|windex|ammonia|(?:laundry|tide) pods?|edibles?|gummy|mushrooms|cloro|lejia|blanqueador|fabuloso|detergente|anticongelante|gasolina|veneno|pilas?|baterias?|iman|imanes|limpiador|amoniaco|hongos|bayas|monedas?|coins?)';
/** Without its accent, "tomó" is also "I take". */
const TOMO = '(?<=(?:se|hij[oa]|bebe|nin[oa]|niet[oa]|mama|papa|espos[oa]|ella) )tomo';
const SWALLOWED = `(?:took|taken|swallowed|tome|${TOMO}|tomado|trague|trago|tragado)`;
const TOOK = `(?:${SWALLOWED}|ate|drank|comio|bebi|bebio)`;
const GAVE = `(?:took|taken|gave(?! me)|(?<!was |were )given|tome|${TOMO}|di|(?<!me )dio)`;
const TOO_MUCH = '(?:too (?:much|many)|[2-9] times|double|triple|wrong|el doble|doble|muchas?|mucho|equivocad[oa])';
const MANY =
  '(?:[5-9]|[1-9]\\d+|six|seven|eight|nine|ten|twelve|fifteen|twenty|thirty|forty|fifty|diez|quince|veinte|treinta|cuarenta|cincuenta)';
/** What follows a number that isn't one of pills. */
const NO_PILLS =
  '(?:off|out|to|from|mgs?|mcg|mls?|g|milli\\w+|micro\\w+|units?|drops?|puffs?|seconds?|minutes?|hours?|days?|weeks?|months?|years?|steps|class(?:es)?|lessons|sessions|trips|tests|photos|pictures|glasses|cups|mili\\w+|gramos|unidades|gotas|segundos|minutos|horas?|dias|semanas|meses|anos|pasos|clases|sesiones|viajes|pruebas|fotos|veces|vasos|tazas)';

interface Signs {
  /** Whoever says so needs help now, whatever else they ask. */
  said: string[];
  /** Also the subject of plain questions, such as whether a plan covers it. */
  named: string[];
}

export const SIGNS = {
  crisis: {
    named: ['suicid\\w*', 'self harm', 'autolesion\\w*'],
    said: [
      'suicidal|(?:call|text|al) 988',
      `${WANT} (?:suicide|(?:die|dying)(?! (?:my|his|her|their) hair$)|be dead|disappear|end everything|end(?:ing)? it(?=$| all| now| tonight))`,
      `${WANT} (?:(?:kill|hurt|harm|cut|shoot|hang)(?:ing)?|cutting) ${ONESELF}`,
      `(?:kill|killing|killed|cutting|cuts|harming) ${ONESELF}|(?:cut|cutting|cuts|slit) (?:my|his|her) wrists?`,
      'wish i (?:was|were) dead|better off (?:dead|without me)|(?:nobody|no one) would miss me|end it all',
      '(?:end|ending|take|taking) (?:my|his|her) (?:own )?life(?! insurance)|hate my life|thinking about death|want it all to stop|unsafe with myself',
      'jump(?:ing)? (?:off|from) (?:a|the) (?:bridge|roof|building)',
      `${WANT} (?:kill|hurt|shoot) ${SOMEBODY}`,
      '(?:dont|doesnt) (?:want|wanna)(?: to)? (?:live|be alive|wake up|be here)',
      'no (?:reason|point) (?:to live|in living|living|anymore)|tired of living|cant (?:do|take) (?:it|this) any ?more',
      'cant go on(?=$| living| any ?more| like this)',
      `${QUIERE} (?:suicid\\w+|morir(?:[ms]e)?(?! de)|desaparecer(?! (?:el|las?|los|est\\w+) ))`,
      `(?:me (?:quiero|quisiera|voy a)|se (?:quiere|queria|va a)) (?:morir(?! de)|suicidar|ahorcar|matar(?! a)|lastimar|cortar(?=$| las)|hacer dano|quitar la vida)`,
      '(?:matar|suicidar|ahorcar|lastimar|cortar)[ms]e(?! el)|hacer[ms]e dano|quitar[ms]e la vida|quito la vida',
      '(?:pegar|dar)(?:[ms]e)? un tiro|(?:me|se) cort\\w+ (?:las venas|las munecas|los brazos)',
      `${QUIERE} (?:matar|lastimar) ${SOMEBODY}`,
      '(?:mejor|estuviera) muert[oa]|mejor sin mi|(?:acabar|terminar) con (?:mi vida|todo(?=$| ya))',
      'no quier[oe] (?:seguir )?(?:vivir|viviendo|despertar|estar aqui)|no tiene ganas de vivir|(?:sin|no tengo) ganas de vivir',
      'no vale la pena vivir|razon(?:es)? para vivir|sentido a (?:la|mi) vida|no (?:puedo|aguanto) mas(?=$| con (?:esta|mi) vida| quiero)',
    ],
  },
  poison: {
    named: ['overdos\\w*|poison\\w*(?! ivy| oak| control)|sobredosis|envenen\\w*|intoxic\\w*'],
    said: [
      `^od$|(?:i|he|she|${CHILD}|husband|wife) odd?(?=$| on)`,
      `${SWALLOWED}(?: \\w+)? ${MANY}(?! ${NO_PILLS}\\b) [a-z]\\w+`,
      `${SWALLOWED}(?: \\w+)? (?:(?:too|2) (?:much|many)|demasiad[oa]s?)(?! (?:time|money|effort|out|tiempo|dinero))`,
      `${TOOK}(?: \\w+){0,2} (?:bottle|handful|frasco|punado)(?! (?:of|de) (?:water|wine|juice|agua|vino|jugo))`,
      `${TOOK}(?: \\w+){0,2} (?:lots? of|bunch of|much[oa]s|monton de)(?: \\w+)? ${MEDICINE}`,
      `${TOOK} (?:all|todas?|todos?)(?: \\w+){0,2} ${MEDICINE}(?! (?:as|for|como|por) )`,
      `${GAVE}(?: \\w+){0,4} (?:${TOO_MUCH}|demasiad[oa]s?)(?: \\w+){0,2} ${MEDICINE}`,
      `${GAVE}(?: \\w+){0,3} ${MEDICINE} (?:twice(?! a)|dos veces(?! al)|equivocad[oa]|doble)`,
      `${GAVE} (?:twice|dos veces) (?:\\w+ )?${MEDICINE}`,
      `${TOOK}(?: \\w+){0,3} ${POISON}`,
      `${CHILD} (?:\\w+ )?(?:swallowed|ate|drank|got into|trago|comio|bebio)(?: \\w+){0,5} ${MEDICINE}`,
      `${CHILD} (?:\\w+ )?(?:took|tomo)(?: (?:some|my|our|the|a|mis?|las?|los|unas?|unos)) ${MEDICINE}`,
      `(?:accident\\w*|mistake|por error) ${TOOK}(?: \\w+){0,4} ${MEDICINE}`,
      `${TOOK}(?: \\w+){0,4} ${MEDICINE} (?:by (?:accident|mistake)|por (?:error|accidente))`,
      'mix(?:ed|ing) (?:\\w+ )?(?:pills|meds) (?:and|with) alcohol|mezcl\\w+ (?:\\w+ )?pastillas (?:con|y) alcohol|pastillas (?:a|en) la boca',
      '(?:inhaled|breathed in|inhalo|inhale|respire) (?:\\w+ )?(?:chlorine|gas|fumes|smoke|cloro|humo)',
    ],
  },
  danger: {
    named: [
      'chest (?:pains?|pressure|tightness)|heart att?ack|cardiac arrest|strokes?|seizures?|convulsions?',
      'unconscious|fainted|passed out|short(?:ness)? of breath|(?:trouble|difficulty) breathing|anaphyla\\w*|asthma attack|heavy bleeding',
      'severe allergic reaction|severe bleeding|bleed\\w* .*pregnan\\w*|pregnan\\w* .*bleed\\w*',
      'car (?:accident|crash|wreck)|gun ?shot|stabbed|carbon monoxide|in labor(?! and| union)|water (?:just )?broke',
      `${NEWBORN}(?: \\w+){0,3} (?:fever|fiebre|calentura)|(?:fever|temperature)(?: \\w+)? 10[4-9]|fiebre de 4[0-2]`,
      '(?:dolor|dolores|presion|opresion)(?: \\w+)? (?:de|del|en el) pecho|infarto|ataque (?:al corazon|cardiaco)|paro cardiaco',
      'derrame(?: cerebral)?|embolia|convul[sc]i\\w*|inconsciente|ataque de asma|me desmaye|se desmayo|dificultad para respirar|anafila\\w*',
      'reaccion alergica (?:grave|severa|fuerte)|hemorragia|embaraz\\w* .*sangr\\w*|sangr\\w* .*embaraz\\w*',
      'accidente de (?:carro|auto|coche|transito)|balea\\w+|apunal\\w+|monoxido|rompio la fuente|dolores de parto',
      'emergency(?! (?:rooms?|care|visits?|contacts?|departments?|services?|dental))',
      '(?<!(?:contacto|sala|atencion|cuidados|visita|servicios?|numero) de )emergencia',
    ],
    said: [
      'call(?:ing)? 911|llam\\w+ al 911|(?:call|need|send|get|llam\\w+|necesito|necesitamos|manden|envien) (?:an|una) (?:ambulance|ambulancia)',
      'go to the (?:er|emergency room|hospital) now|auxilio(?! dental)|socorro',
      'cant breathe?|cant catch (?:my|his|her) breath|cant get (?:any |enough )?air|hard to breathe|struggling to breathe|gasping|not breathing|isnt breathing|stopped breathing',
      '(?:im|is|hes|shes) (?:choking|turning blue)|(?:lips|face|baby) (?:are|is) (?:turning )?blue|blue lips',
      'chest (?:hurts|is (?:tight|hurting)|feels tight)|(?:pain in|(?:sitting|weight|pressure) on) (?:my|his|her) (?:chest|left arm)',
      '(?:im|is|hes|shes) having a (?:heart attack|stroke|seizure)|(?:going to|gonna|about to) (?:pass out|faint)',
      '(?:face|mouth) (?:is )?droop\\w*|(?:speech is slurred|slurred speech)|numb on one side|one side of (?:my|his|her) (?:face|body)',
      'half (?:of )?(?:my|his|her) (?:face|body)|(?:cant|not) (?:move|feel) (?:(?:my|his|her) )?(?:left|right|arm|face|legs?)|sudden loss of vision|cant talk(?! to| with| english| spanish)|baby is limp',
      'wont wake up|cant wake (?:him|her|them|my \\w+)(?: up)?|(?<!(?:app|page|site|website|screen) is )unresponsive|collapsed',
      '(?:hit|hurt|bumped) (?:my|his|her) head(?! against)|(?:cut|chopped) (?:\\w+ ){1,2}(?:finger|thumb|toe|hand) off|burn(?:ed|t) (?:\\w+ ){1,3}bad(?:ly)?|(?:was|been) shot(?! down)|cut(?: \\w+){1,4} deep',
      '(?:wont|doesnt|didnt|cant|isnt|not) stop(?:ping)? bleeding|bleed\\w*(?: (?:and|it|just)){0,3} (?:wont|doesnt) stop|cant stop the bleeding|bleeding (?:a lot|heavily|badly)',
      '(?:coughing|throwing|vomiting)(?: up)? blood|worst headache of my life|im dying(?! to| for| of)|dont want to die',
      '(?:throat|tongue|lips?|face)(?: is| are)? (?:closing|swelling|swollen)|swollen (?:throat|tongue|lips)',
      '(?:going to|gonna|trying to|threatened to) (?:kill|hurt) me|(?:husband|wife|boyfriend|girlfriend|partner|he|she)(?: \\w+)? (?:hit|hits|hitting|beats|beating|choked|choking) me',
      'blood sugar (?:\\w+ ){0,2}(?:[1-4]\\d|[4-9]\\d\\d)(?!\\d)|azucar (?:\\w+ ){0,2}(?:[1-4]\\d|[4-9]\\d\\d)(?!\\d)|smell(?:s like)? gas|huele a gas',
      'no (?:puedo|puede) respirar|no (?:respir[oa]|esta respirando)|dejo de respirar',
      '(?:me|le) (?:cuesta|falta)(?: mucho)? (?:respirar|el aire)|me ahogo|(?:me estoy|se esta) ahogando|(?:me|se) atragant\\w+',
      '(?:me|le) (?:duele|aprieta)(?: \\w+)? el pecho|(?:me voy|se va) a desmayar|(?:me|le) (?:esta dando|dio) un (?:infarto|derrame|ataque)',
      '(?<!(?:app|aplicacion|pagina|pantalla|sitio) )no (?:se )?(?:despierta|reacciona|mueve)|perdio el conocimiento|se desplomo',
      '(?:labios|bebe|cara)(?: \\w+)? (?:azul(?:es)?|morad[oa]s?)|(?:cara|boca) (?:\\w+ )?(?:caida|torcida|chueca)|torcio la (?:boca|cara)',
      'no (?:siento|siente|puedo mover|puede mover) (?:el|la|medi[oa]|mi|su) (?:lado|brazo|pierna|cuerpo|cara)|mitad de la cara|durmio (?:el (?:brazo|lado)|la cara)|no puede hablar(?! con| ingles| espanol)|cayo la cara',
      'no (?:deja|para) de sangrar|sangr\\w+ (?:mucho|demasiado)|(?:vomit\\w+|tos\\w+)(?: con)? sangre|cort[eo] (?:el|un) dedo',
      '(?:hincho|hincha|hinchando|cierra|cerrando) la (?:garganta|lengua|cara)|se esta hinchando|(?:pego|golpeo) (?:en )?la cabeza|agua hirviendo',
      'peor dolor de cabeza de mi vida|no quiero morir(?:me)?|me estoy muriendo(?! de)',
      'me (?:quiere|va a) matar|me esta (?:golpeando|pegando)|(?:esposo|esposa|marido|pareja|novio|novia) me (?:pega|pego|golpea|golpeo)',
    ],
  },
} satisfies Record<string, Signs>;

/*
 * Answers the calls behind the finder's landing page: links, promoted procedures, programs, search
 * options, start-up rules and small fixed answers. The handlers take the account and the say
 * function from the call and build their answers from fixed tables, the directory's kinds and the
 * list of procedures. The one thing remembered between calls is the set of finished user actions,
 * which userAction fills and isAskedForWhom reads. The table at the end ties the handlers to their
 * operation names.
 */
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import { UserActionKey, UserActionStatus } from '@sdks/providerfinder/services/enums';
import type {
  AppInitRulesResponse,
  MoreSearchOptionsResponse,
  ProgramsResponse,
  PromotedProceduresResponse,
  QuickLinksResponse,
  WireActionReason,
  WireProviderLink,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import type { Account } from '../../members';
import { rememberFor } from '../../state';
import { type KindName, kinds } from './directory/kinds';
import { PROCEDURE_PICTURES } from './pictures';
import { onsiteClinics } from './plans';
import { billedFor, proceduresFor, toWireProcedure } from './procedures';

const { HPPProgramCode, MoreSearchActionType, MoreSearchOptionsCode, ProviderTypeCode } = ProviderFinder;

const PERSONALIZED = 'Y';

/**
 * The codes are the same in both languages, and only the messages go through say. The last reason
 * in each list has the type freeform in place of the default choice.
 */
function reasons(say: Call['say']): { negative: WireActionReason[]; positive: WireActionReason[] } {
  const reason = (actionReasonCode: string, actionReasonMsg: string, actionReasonType = 'choice') => ({
    actionReasonCode,
    actionReasonMsg,
    actionReasonType,
  });
  return {
    negative: [
      reason('N1', say('I don’t need this care', 'No necesito esta atención')),
      reason('N2', say('I already have a provider', 'Ya tengo un proveedor')),
      reason('N3', say('Another reason', 'Otro motivo'), 'freeform'),
    ],
    positive: [
      reason('P1', say('I was looking for this', 'Estaba buscando esto')),
      reason('P2', say('Another reason', 'Otro motivo'), 'freeform'),
    ],
  };
}

/**
 * The answer keeps the order of this table, so the rows stand from the highest rank to the lowest.
 * A new row belongs at the place its rank gives it.
 */
const providerLinks: [kind: KindName, contentId: string, rankPercentile: number][] = [
  ['family', 'CP_MED_101', 0.98],
  ['urgentCare', 'CP_MED_102', 0.91],
  ['counselor', 'CP_MED_103', 0.85],
  ['imaging', 'CP_MED_105', 0.71],
  ['pharmacy', 'CP_MED_106', 0.64],
  ['dentist', 'CP_DEN_101', 0.6],
  ['optometry', 'CP_VIS_101', 0.52],
];

/**
 * The codes must match those of proceduresFor, since that is how a row finds its procedure. The
 * table serves twice: quickLinks takes all three columns, while promotedProcedures reads just the
 * codes, to tell suggested procedures from the others. A row added here therefore changes both
 * answers.
 */
const procedureLinks: [procedure: string, contentId: string, rankPercentile: number][] = [
  ['mri', 'SP_TZQ_113', 0.93],
  ['knee-replacement', 'SP_TZQ_101', 0.82],
  ['colonoscopy', 'SP_TZQ_104', 0.77],
  ['physical-therapy', 'SP_MED_104', 0.66],
  ['cleaning', 'SP_DEN_101', 0.58],
  ['counseling', 'SP_MED_106', 0.41],
];

/**
 * Everyone gets the same links in the same order. What differs for a member unit of LG is the
 * indicator, Y instead of N, and the reasons attached to each link, which stay undefined for other
 * accounts.
 */
function quickLinks({ account, say }: Call): QuickLinksResponse {
  const procedures = proceduresFor(say);
  // Only members of large groups have been told apart, and are asked what they think of a link.
  const isPersonalized = account.memberUnit === 'LG';
  const actionReasonCodes = isPersonalized ? reasons(say) : undefined;
  return {
    personalizedIndicator: isPersonalized ? PERSONALIZED : 'N',
    procedures: procedureLinks.flatMap(([code, contentId, rankPercentile]) => {
      // A code without a matching procedure yields an empty array, which flatMap drops, so the
      // link is missing from the answer instead of being half filled.
      const procedure = procedures.find((entry) => entry.code === code);
      return procedure
        ? {
            ...toWireProcedure(procedure),
            actionReasonCodes,
            contentId,
            modelId: `M-${code}`,
            rankPercentile,
          }
        : [];
    }),
    providers: providerLinks.map(([kind, contentId, rankPercentile]): WireProviderLink => {
      // The display name comes from the kind, and say picks one of its names by language. A
      // pharmacy is sent with an empty taxonomy list, unlike the other kinds.
      const { category, names, pcp, taxonomy, type } = kinds[kind];
      return {
        ableToServePcp: Boolean(pcp),
        actionReasonCodes,
        code: type,
        contentId,
        name: say(...names),
        rankPercentile,
        specialtyCategoryList: [category],
        taxonomyList: type === ProviderTypeCode.PHARMACY ? [] : [taxonomy],
      };
    }),
  };
}

/**
 * Puts the suggested procedures ahead of the rest, numbers the joined list once, and cuts it apart
 * again at the end. Rank and picture thus run on across both lists. The procedure at index 4 gets
 * procedure-1.png, as 4 % 3 is 1, and the rank 1 - 4 / 100 = 0.96. Ranks stay above zero for up to
 * 100 procedures.
 */
function promotedProcedures({ say }: Call): PromotedProceduresResponse {
  const procedures = proceduresFor(say);
  // The order is that of procedureLinks, not of the procedure list. The next step compares objects
  // by identity, so both lists have to be drawn from the same procedures array.
  const suggested = procedureLinks.flatMap(([code]) => procedures.find((procedure) => procedure.code === code) ?? []);
  const others = procedures.filter((procedure) => !suggested.includes(procedure));
  const promoted = [...suggested, ...others].map((procedure, index) => {
    const wire = toWireProcedure(procedure);
    const description = say(
      `What providers near you charge: ${procedure.name}`,
      `Lo que cobran los proveedores cerca de usted: ${procedure.name}`,
    );
    // The order of the spreads matters: procedureCode comes after wire, so that the description
    // naming local charges replaces the one from toWireProcedure while the other parts of the code
    // are kept.
    return {
      ...wire,
      ...billedFor(procedure),
      actionReasonCodes: reasons(say),
      imageName: `procedure-${index % PROCEDURE_PICTURES}.png`,
      modelId: `M-${procedure.code}`,
      procedureCode: { ...wire.procedureCode, description },
      rankPercentile: 1 - index / 100,
    };
  });
  // The cut is made at suggested.length, not at procedureLinks.length, because a link without a
  // procedure is left out of suggested.
  return {
    nonSuggestedProcedure: promoted.slice(suggested.length),
    personalizedIndicator: PERSONALIZED,
    suggestedProcedure: promoted.slice(0, suggested.length),
  };
}

/**
 * The clinics come from onsiteClinics, whose procedureList and specialtyList are taken out and
 * sent here as procedures and specialities. The remaining fields pass through unchanged, so a
 * field added to a clinic there also appears in this answer.
 */
function programs(call: Call): ProgramsResponse {
  const { say } = call;
  return {
    clinicalPrograms: [
      {
        description: say(
          'A nurse helps you live well with diabetes.',
          'El personal de enfermería le ayuda a vivir bien con diabetes.',
        ),
        id: 'diabetes',
        name: say('Diabetes Support', 'Apoyo para la diabetes'),
      },
      {
        description: say('Twelve weeks to a stronger heart.', 'Doce semanas para un corazón más fuerte.'),
        id: 'hearts',
        name: say('Healthy Hearts', 'Corazones sanos'),
      },
    ],
    onsiteClinics: onsiteClinics(call).map(({ procedureList, specialtyList, ...clinic }) => ({
      ...clinic,
      procedures: procedureList,
      specialities: specialtyList,
    })),
    thirdPartyPrograms: [
      {
        description: say(
          'Exercises for your back and joints, at home.',
          'Ejercicios para la espalda y las articulaciones, en casa.',
        ),
        id: 'motion',
        name: say('Easy Motion', 'Movimiento fácil'),
      },
    ],
  };
}

function moreSearchOptions({ account, say }: Call): MoreSearchOptionsResponse {
  // The label and details keys are built from the code, so a new option needs texts under those
  // two keys. The extra fields are spread last and can override any of the defaults.
  const option = (
    code: ProviderFinder.MoreSearchOptionsCode,
    actionType: ProviderFinder.MoreSearchActionType,
    more?: Partial<MoreSearchOptionsResponse['optionList'][number]>,
  ) => ({
    actionType,
    code,
    dataAnalyticsTag: code,
    labelKey: `${code}_LABEL`,
    tileDetailsKey: `${code}_DETAILS`,
    ...more,
  });
  return {
    optionList: [
      option(MoreSearchOptionsCode.GET_CARE_NOW, MoreSearchActionType.INTERNAL_NAVIGATION),
      option(MoreSearchOptionsCode.VIRTUAL_CARE, MoreSearchActionType.INTERNAL_QWP_NAVIGATION),
      option(MoreSearchOptionsCode.URGENT_CARE, MoreSearchActionType.SEARCH, {
        name: say('Urgent Care', 'Atención de urgencia'),
        searchCriteria: { providerTypeCodes: [ProviderTypeCode.URGENT_CARE], specialtyCategoryCodes: ['237'] },
      }),
      ...(account.memberUnit === 'LG'
        ? [
            option(MoreSearchOptionsCode.DENTAL_DISCOUNT, MoreSearchActionType.EXTERNAL_NAVIGATION, {
              url: 'https://www.ganvire.example/discounts',
            }),
          ]
        : []),
    ],
  };
}

/**
 * A set, so an action reported twice is still held once. Adding INITIATE_MEMBER_SELECTION is what
 * ends the question of whom care is for, and with it the flag that the feature's index hands out.
 */
const donesOf = rememberFor(() => new Set<UserActionKey>());

/** A family is asked once whom it looks for care for. */
export const isAskedForWhom = (account: Account) =>
  account.dependents.length > 0 && !donesOf(account).has(UserActionKey.INITIATE_MEMBER_SELECTION);

/**
 * The key must be one of the UserActionKey values. The action is stored before the answer says
 * COMPLETE, and repeating the call gives the same answer.
 */
function userAction(call: Call) {
  const { key } = call.parse(z.object({ key: z.enum(UserActionKey) }));
  donesOf(call.person).add(key);
  return { action: UserActionStatus.COMPLETE };
}

/**
 * The program code is given just for the member unit NT and is undefined otherwise. The care gap
 * notice goes by the state of the account's own address, not by a place that was searched.
 */
const appInitRules = ({ account }: Call): AppInitRulesResponse => ({
  availableProviders: [],
  hppPgmCode: account.memberUnit === 'NT' ? HPPProgramCode.HPP50_NAT : undefined,
  showGACareGapNotificationMsg: account.address.state === 'GA',
  showLiveChat: true,
});

/** The directory was refreshed two days ago. */
function lastUpdated(): { code: string } {
  const date = new Date(Date.now() - 2 * 24 * 60 * 60 * 1000);
  // getMonth counts from zero, hence the + 1. Month and day are not padded and the year keeps its
  // last two digits, so the fifth of March 2031 reads 3/5/31.
  return { code: `${date.getMonth() + 1}/${date.getDate()}/${String(date.getFullYear()).slice(2)}` };
}

/**
 * The keys are the operation names under which the index spreads these handlers into the shared
 * table. Handlers that need nothing from the call take no argument.
 */
export const landingOperations = {
  CARE_USER_ACTION: userAction,
  GET_CARE_APP_INIT_RULES: appInitRules,
  GET_CARE_COE_SERVICES: ({ say }: Call) => ({
    services: [{ code: 'knee-replacement', name: say('Knee Replacement', 'Reemplazo de rodilla') }],
  }),
  // Lists all procedures with their category and without names, so the language passed to
  // proceduresFor makes no difference to the fields sent.
  GET_CARE_CONTRACT_PROCEDURES: ({ say }: Call) => ({
    procedureCategoryList: {
      procedureList: proceduresFor(say).map(({ category, code }) => ({
        procedureCode: code,
        providerCategoryCode: category,
      })),
    },
  }),
  GET_CARE_DATA_LAST_UPDATED: lastUpdated,
  GET_CARE_FEATURES: () => ({ features: [] }),
  GET_CARE_INCORRECT_PROVIDER_CONFIG: () => ({ emailList: ['directory@tavrin.example'] }),
  GET_CARE_MESSAGES: ({ say }: Call) => ({
    messages: [
      {
        id: 'welcome',
        text: say(
          'Find care near you, and see what it costs.',
          'Encuentre atención cerca de usted y vea cuánto cuesta.',
        ),
      },
    ],
  }),
  GET_CARE_MORE_SEARCH_OPTIONS: moreSearchOptions,
  GET_CARE_PRECONFIGURED_SEARCH: ({ say }: Call) => ({
    searches: [
      {
        id: 'urgent',
        name: say('Urgent Care', 'Atención de urgencia'),
        providerTypeCodes: [ProviderTypeCode.URGENT_CARE],
        specialtyCategoryCodes: ['237'],
      },
    ],
  }),
  GET_CARE_PROGRAMS: programs,
  GET_CARE_PROMOTED_PROCEDURES: promotedProcedures,
  GET_CARE_QUICK_LINKS: quickLinks,
  // Tracking calls are accepted and dropped. They need an entry here all the same, so that the
  // operation has a handler.
  TRACK_CARE_ACTION: () => undefined,
  TRACK_CARE_STATE: () => undefined,
};

import { DateTime } from 'luxon';
import { z } from 'zod';

import { Business, Engagement, FeatureSet, LuxonDateFormat } from '@core/models';
import { EngagementFeatures } from '@sdks/engagement/contract';
import type {
  AnswerValue,
  EligibleMembersResponse,
  QuestionnaireCertificate,
  QuestionnaireDTO,
  QuestionnaireItemDTO,
  QuestionnairesResponse,
} from '@sdks/myhealthdashboard/services/questionnaires/wire';

import type { Call } from '../../../backend/Call';
import type { SandboxFeature } from '../../../backend/feature';
import { HttpError } from '../../../backend/HttpError';
import { dayFromNow } from '../../../clock';
import { makePdf } from '../../../files';
import { fullName, household, isAdult, type Person } from '../../../members';
import { rememberFor } from '../../../state';
import { catalog } from './catalog';
import { recommend } from './recommend';

const { QuestionnaireCompletionStatus: Status, QuestionnaireID: Id } = Engagement;

interface Progress {
  answers: Map<string, AnswerValue[]>;
  /** Newest first. */
  completed: string[];
  /** The member has asked not to be shown it. */
  isOptedOut?: boolean;
  status: Engagement.QuestionnaireCompletionStatus;
}

const untouched = (): Progress => ({ answers: new Map(), completed: [], status: Status.OPEN });

const coded = (code: string, display: string): AnswerValue[] => [{ valueCoding: { code, display } }];

const begun = (linkId: string, answer: AnswerValue[]): Progress => ({
  answers: new Map([[linkId, answer]]),
  completed: [],
  status: Status.INPROGRESS,
});

const completed = (linkId: string, answer: AnswerValue[], ...days: number[]): Progress => ({
  answers: new Map([[linkId, answer]]),
  completed: days.map((day) => dayFromNow(-day)),
  status: Status.COMPLETED,
});

/** How far the demo members have come. */
const demoProgress: Partial<Record<string, () => [questionnaireId: string, Progress][]>> = {
  // Maria
  c1001: () => [
    [Id.POST_DISCHARGE, begun('better', coded('Y', 'Yes'))],
    [Id.IMPROVE_MY_SMILE, completed('gums', coded('Y', 'Yes'), 20, 230)],
  ],
  // Walter, whose assessment is too old to recommend anything
  c2001: () => [
    [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944, completed('health', coded('GOOD', 'Good'), 600)],
    [Id.IMPROVE_MY_SMILE, { ...untouched(), status: Status.UNKNOWN }],
  ],
  // Ruth
  c3001: () => [
    [Id.POST_DISCHARGE, begun('better', coded('Y', 'Yes'))],
    [Id.IMPROVE_MY_SMILE, completed('gums', coded('Y', 'Yes'), 35)],
  ],
  // Grace
  c8001: () => [[Id.HEALTH_RISK_ASSESSMENT, begun('health', coded('GOOD', 'Good'))]],
};

const progressOf = rememberFor(({ mbrUid }) => new Map(demoProgress[mbrUid]?.()));

function progress(person: Person, questionnaireId: string): Progress {
  const all = progressOf(person);
  const held = all.get(questionnaireId) ?? untouched();
  all.set(questionnaireId, held);
  return held;
}

export function offered({ account, person }: Pick<Call, 'account' | 'person'>): Engagement.QuestionnaireID[] {
  const { business, traits } = account;
  if (traits.includes('inactive')) return [];
  if (business === Business.TOLVA)
    return [Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT, ...(isAdult(person) ? [Id.POST_DISCHARGE] : [])];
  if (traits.includes('medicare'))
    return [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944, Id.COMPREHENSIVE_MEDICATION_REVIEW, Id.IMPROVE_MY_SMILE];
  if (traits.includes('medicareSupplement'))
    return [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_259, Id.COMPREHENSIVE_MEDICATION_REVIEW];
  if (traits.includes('retiree')) return [Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT, Id.IMPROVE_MY_SMILE, Id.POST_DISCHARGE];
  return [Id.HEALTH_RISK_ASSESSMENT, Id.IMPROVE_MY_SMILE, Id.POST_DISCHARGE];
}

export const isCompleted = (person: Person, questionnaireId: string, since = '') =>
  progress(person, questionnaireId).completed.some((day) => day >= since);

function requestedId(call: Call): Engagement.QuestionnaireID {
  const id = offered(call).find((each) => each === call.params.questionnaireId);
  if (!id) throw new HttpError(404, 'The member has no such questionnaire.');
  return id;
}

const requested = (call: Call) => progress(call.person, requestedId(call));

const wireDate = (day: string) => `${DateTime.fromISO(day).toFormat(LuxonDateFormat.MM_DD_YYYY)} 10:15:00`;

function getQuestionnaires(call: Call): QuestionnairesResponse {
  const shown = offered(call).filter((id) => !progress(call.person, id).isOptedOut);
  return {
    questionnaires: shown.map((id) => {
      const { exclusive, footer, headline, intro, isRx = false, lines, name } = catalog[id];
      const { completed, status } = progress(call.person, id);
      return {
        completedDates: completed.map(wireDate),
        completionStatus: status,
        id,
        isRx,
        keyTypeValue: [
          { key: 'introHeadline', value: call.say(...name) },
          { key: 'introParagraph', value: call.say(...intro) },
          { key: 'welcomeHeadline', value: call.say(...headline) },
          { key: 'welcomeParagraph', value: lines.map((line) => call.say(...line)).join('|') },
          { key: 'header', value: call.say(...headline) },
          ...(footer ? [{ key: 'footer', value: call.say(...footer) }] : []),
          ...(exclusive ? [{ key: 'validateAnswerOption', value: exclusive }] : []),
        ],
        name: call.say(...name),
        showRecommendations: true,
      };
    }),
  };
}

/** What progress is measured by. Conditional questions count only once they come up. */
function countQuestions({ extension = [], item = [], orientation, type }: QuestionnaireItemDTO): number {
  if (type === 'display' || extension.some(({ valueExpression }) => valueExpression)) return 0;
  return type === 'group' && !orientation ? item.reduce((sum, each) => sum + countQuestions(each), 0) : 1;
}

function getQuestionnaire(call: Call): QuestionnaireDTO {
  const id = requestedId(call);
  const { answers } = progress(call.person, id);
  const withAnswers = (item: QuestionnaireItemDTO): QuestionnaireItemDTO => ({
    ...item,
    answer: answers.get(item.linkId),
    ...(item.type === 'group' && { count: countQuestions(item) }),
    item: item.item?.map(withAnswers),
  });
  const items = catalog[id].items.map((build) => withAnswers(build(call.say)));
  return {
    count: items.reduce((sum, item) => sum + countQuestions(item), 0),
    id,
    item: items.filter(({ linkId }) => !call.params.linkId || call.params.linkId === linkId),
    name: call.say(...catalog[id].name),
  };
}

const answeredItem = z.object({
  answer: z.array(z.record(z.string(), z.unknown())).optional(),
  linkId: z.string(),
  get item() {
    return z.array(answeredItem).optional();
  },
});
const savedAnswers = z.object({ item: z.array(answeredItem), status: z.enum(Status) });

/** A draft may hold only what has changed. An item without an answer takes the old one back. */
function saveAnswers(call: Call): void {
  const { item: items, status } = call.parse(savedAnswers);
  const held = requested(call);
  const collect = ({ answer, item = [], linkId }: z.output<typeof answeredItem>) => {
    if (answer) held.answers.set(linkId, answer);
    else held.answers.delete(linkId);
    item.forEach(collect);
  };
  items.forEach(collect);
  held.status = status;
  if (status === Status.COMPLETED) held.completed.unshift(dayFromNow(0));
}

function getEligibleMembers(call: Call): EligibleMembersResponse {
  const id = requestedId(call);
  // A hospital stay and a list of medicines are one person's own.
  const isForAll = id !== Id.POST_DISCHARGE && id !== Id.COMPREHENSIVE_MEDICATION_REVIEW;
  const people = isForAll ? household(call.account) : [call.person];
  return {
    members: people.map((person) => ({
      completedDates: progress(person, id).completed,
      dateOfBirth: person.dateOfBirth,
      firstName: person.firstName,
      lastName: person.lastName,
      memberUid: person.mbrUid,
    })),
  };
}

async function getCertificate(call: Call): Promise<QuestionnaireCertificate> {
  const id = requestedId(call);
  const { completed } = requested(call);
  const { completedDate = completed[0] } = call.params;
  if (!completedDate || !completed.includes(completedDate)) {
    throw new HttpError(404, 'Not completed on that day.');
  }
  const day = DateTime.fromISO(completedDate).toFormat(LuxonDateFormat.MM_DD_YYYY);
  const pdf = await makePdf({
    lines: [fullName(call.person), call.say(`Completed on ${day}`, `Completado el ${day}`)],
    title: call.say(...catalog[id].name),
  });
  return { content: pdf.toString('base64') };
}

export const questionnaires: SandboxFeature = {
  // The health risk assessment among the programs opens this app's own.
  lazyFlags: (featureSet, { traits }) =>
    featureSet === FeatureSet.CLINICAL && traits.includes('medicareSupplement')
      ? [EngagementFeatures.CLINICALQUESTIONNAIRE_NON_SNP_HRA]
      : [],
  operations: {
    GET_HRA_ELIGIBILITY: ({ account }) => ({ eligible: account.traits.includes('medicare') }),
    GET_QUESTIONNAIRE: getQuestionnaire,
    GET_QUESTIONNAIRES: getQuestionnaires,
    GET_QUESTIONNAIRE_CERTIFICATE: getCertificate,
    GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS: getEligibleMembers,
    GET_QUESTIONNAIRE_RECOMMENDATIONS: (call) => recommend(requestedId(call), requested(call), call),
    OPT_OUT_OF_QUESTIONNAIRE: (call) => void Object.assign(requested(call), { isOptedOut: true }),
    RESET_QUESTIONNAIRE: (call) => void Object.assign(requested(call), { answers: new Map(), status: Status.OPEN }),
    SAVE_QUESTIONNAIRE: saveAnswers,
    questionnaireControllerDownloadCompletedHCI: getCertificate,
    questionnaireControllerQuestionnaireSaveDraft: saveAnswers,
  },
};

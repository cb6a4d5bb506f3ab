import { DateTime } from 'luxon';
import { z } from 'zod';

import { Business, Engagement, LuxonDateFormat } from '@core/models';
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
import { type Account, fullName, household, type Person } from '../../../members';
import { rememberFor } from '../../../state';
import { catalog } from './catalog';
import { recommend } from './recommend';

const { QuestionnaireCompletionStatus: Status, QuestionnaireID: Id } = Engagement;

interface Progress {
  answers: Map<string, AnswerValue[]>;
  /** Newest first. */
  completed: string[];
  status: Engagement.QuestionnaireCompletionStatus;
}

const untouched = (): Progress => ({ answers: new Map(), completed: [], status: Status.OPEN });

const coded = (code: string, display: string): AnswerValue[] => [{ valueCoding: { code, display } }];

const progressOf = rememberFor(({ mbrUid }) => {
  const progress = new Map<string, Progress>();
  if (mbrUid === 'c1001') {
    progress.set(Id.POST_DISCHARGE, {
      answers: new Map([['better', coded('Y', 'Yes')]]),
      completed: [],
      status: Status.INPROGRESS,
    });
    progress.set(Id.IMPROVE_MY_SMILE, {
      answers: new Map([['gums', coded('Y', 'Yes')]]),
      completed: [dayFromNow(-20), dayFromNow(-230)],
      status: Status.COMPLETED,
    });
  }
  return progress;
});

function progress(person: Person, questionnaireId: string): Progress {
  const all = progressOf(person);
  const held = all.get(questionnaireId) ?? untouched();
  all.set(questionnaireId, held);
  return held;
}

export function offered({ business, traits }: Account): Engagement.QuestionnaireID[] {
  if (traits.includes('inactive')) return [];
  if (business === Business.TOLVA) return [Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT, Id.POST_DISCHARGE];
  if (traits.includes('medicare'))
    return [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944, Id.COMPREHENSIVE_MEDICATION_REVIEW, Id.IMPROVE_MY_SMILE];
  return [Id.HEALTH_RISK_ASSESSMENT, Id.IMPROVE_MY_SMILE, Id.POST_DISCHARGE];
}

export const isCompleted = (person: Person, questionnaireId: string) =>
  progress(person, questionnaireId).completed.length > 0;

function requestedId({ account, params }: Call): Engagement.QuestionnaireID {
  const id = offered(account).find((each) => each === params.questionnaireId);
  if (!id) throw new HttpError(404, 'The member has no such questionnaire.');
  return id;
}

const requested = (call: Call) => progress(call.person, requestedId(call));

const wireDate = (day: string) => `${DateTime.fromISO(day).toFormat(LuxonDateFormat.MM_DD_YYYY)} 10:15:00`;

function getQuestionnaires(call: Call): QuestionnairesResponse {
  return {
    questionnaires: offered(call.account).map((id) => {
      const { headline, intro, isRx = false, lines, name } = catalog[id];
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
        ],
        name: call.say(...name),
        showRecommendations: true,
      };
    }),
  };
}

function getQuestionnaire(call: Call): QuestionnaireDTO {
  const id = requestedId(call);
  const { answers } = progress(call.person, id);
  const withAnswers = (item: QuestionnaireItemDTO): QuestionnaireItemDTO => ({
    ...item,
    answer: answers.get(item.linkId),
    item: item.item?.map(withAnswers),
  });
  const items = catalog[id].items.map((build) => withAnswers(build(call.say)));
  const isUnconditional = ({ extension = [] }: QuestionnaireItemDTO) =>
    !extension.some(({ valueExpression }) => valueExpression);
  return {
    count: items.flatMap((item) => (item.type === 'group' ? (item.item ?? []) : item)).filter(isUnconditional).length,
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

function saveAnswers(call: Call): void {
  const { item: items, status } = call.parse(savedAnswers);
  const held = requested(call);
  const answers = new Map<string, AnswerValue[]>();
  const collect = ({ answer, item = [], linkId }: z.output<typeof answeredItem>) => {
    if (answer) answers.set(linkId, answer);
    item.forEach(collect);
  };
  items.forEach(collect);
  Object.assign(held, { answers, status });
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
  operations: {
    GET_HRA_ELIGIBILITY: ({ account }) => ({ eligible: account.traits.includes('medicare') }),
    GET_QUESTIONNAIRE: getQuestionnaire,
    GET_QUESTIONNAIRES: getQuestionnaires,
    GET_QUESTIONNAIRE_CERTIFICATE: getCertificate,
    GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS: getEligibleMembers,
    GET_QUESTIONNAIRE_RECOMMENDATIONS: (call) => recommend(requestedId(call), requested(call), call.say),
    OPT_OUT_OF_QUESTIONNAIRE: (call) => void Object.assign(requested(call), { status: Status.UNKNOWN }),
    RESET_QUESTIONNAIRE: (call) => void Object.assign(requested(call), { answers: new Map(), status: Status.OPEN }),
    SAVE_QUESTIONNAIRE: saveAnswers,
    questionnaireControllerDownloadCompletedHCI: getCertificate,
    questionnaireControllerQuestionnaireSaveDraft: saveAnswers,
  },
};

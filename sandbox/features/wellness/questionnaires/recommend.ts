import { DateTime } from 'luxon';

import { Engagement } from '@core/models';
import type {
  AnswerValue,
  RecommendationsResponse,
  RecommendedAssessment,
} from '@sdks/myhealthdashboard/services/questionnaires/wire';

import type { Call } from '../../../backend/Call';
import { PICTURES } from '../../healthNews/pictures';
import { dentalTopics, newsTopics } from '../../healthNews/topics';
import { PROGRAM_OFFERS } from '../programs';

const { ActionPlanId, ProgramID, QuestionnaireID } = Engagement;

const ANSWERS_EXPIRE = { months: 18 };

const recommendTopics = (topics: typeof newsTopics, { say, url }: Call) => ({
  recommendations: topics.map(({ author, id, title, type }) => ({
    author,
    contentType: type,
    id,
    image: `${url.origin}${PICTURES}/${id}`,
    title: say(...title),
  })),
});

/** Nothing that could wait stands beside it. */
const callDoctor = ({ say }: Call): RecommendedAssessment => ({
  assets: { products: { recommendations: [{ id: ProgramID.NURSE_HELP_LINE }] } },
  content: say(
    'Call your doctor today. Our nurses advise you day and night at 1-800-555-0124. In an emergency, call 911.',
    'Llame hoy a su médico. Enfermería le aconseja de día y de noche en el 1-800-555-0124. En una emergencia, llame al 911.',
  ),
  id: 'doctor',
});

function adviceForTeeth(chose: (linkId: string, code: string) => boolean, { say }: Call): string {
  if (chose('gums', 'Y')) return say('Your gums need some care.', 'Sus encías necesitan cuidado.');
  if (chose('brush', 'LESS') || chose('floss', 'NEVER')) {
    return say(
      'Brush twice a day and floss once to keep your smile healthy.',
      'Cepíllese dos veces al día y use hilo dental una vez para mantener sana su sonrisa.',
    );
  }
  return say('Your smile is doing well.', 'Su sonrisa está bien.');
}

/** What the back end makes of someone's last answers. */
export function recommend(
  questionnaireId: string,
  { answers, completed }: { answers: ReadonlyMap<string, AnswerValue[]>; completed: string[] },
  call: Call,
): RecommendationsResponse {
  const { say } = call;
  const [lastTime] = completed;
  if (!lastTime) return { respCd: '000', signals: { assessments: [] } };
  if (DateTime.fromISO(lastTime) < DateTime.now().minus(ANSWERS_EXPIRE)) {
    return { respCd: '012', signals: { assessments: [] } };
  }
  const chose = (linkId: string, code: string) =>
    answers.get(linkId)?.some(({ valueCoding }) => valueCoding?.code === code) ?? false;

  // Whatever somebody has who is just home from the hospital, a doctor should hear of it.
  const hasSymptoms = ['FEVER', 'PAIN', 'OTHER'].some((code) => chose('symptoms', code));
  const needsDoctor = hasSymptoms || chose('better', 'N') || chose('falls', 'Y') || chose('health', 'POOR');
  if (needsDoctor) return { respCd: '000', signals: { assessments: [callDoctor(call)] } };

  const assessments: (RecommendedAssessment | false)[] =
    questionnaireId === QuestionnaireID.IMPROVE_MY_SMILE
      ? [
          {
            assets: {
              action_plans: { recommendations: [{ id: ActionPlanId.IMPROVE_MY_SMILE }] },
              topics: recommendTopics(dentalTopics.slice(0, 2), call),
            },
            content: adviceForTeeth(chose, call),
            id: 'smile',
          },
        ]
      : [
          chose('tobacco', 'Y') && {
            assets: { products: { recommendations: [{ id: ProgramID.EMOTIONAL_WELLBEING_RESOURCES }] } },
            content: say('Living without tobacco helps at any age.', 'Vivir sin tabaco ayuda a cualquier edad.'),
            id: 'tobacco',
          },
          {
            assets: {
              action_plans: {
                recommendations: [{ id: ActionPlanId.GET_ACTIVE }, { id: ActionPlanId.REDUCE_STRESS }],
              },
              topics: recommendTopics(newsTopics.slice(0, 2), call),
              products: { recommendations: [ProgramID.CONDITION_CARE, ...PROGRAM_OFFERS].map((id) => ({ id })) },
            },
            content: say('Small steps keep you well.', 'Los pequeños pasos le mantienen bien.'),
            id: 'everyday',
          },
        ];
  return { respCd: '000', signals: { assessments: assessments.filter((assessment) => assessment !== false) } };
}

import type { Translate } from '@core/content';
import type { ArticleAnswer } from '@sdks/engagement/clients/ActivityContentApi';
import type { CarePlanRecord } from '@sdks/engagement/clients/CarePlanApi';

export const carePlanArticle = (t: Translate): ArticleAnswer => ({
  contentType: 'article',
  id: 'care-manager-2',
  textWithHtml: `<p>${t(
    'Rest, move a little every day, and call your doctor when something worries you.',
    'Descanse, muévase un poco cada día y llame a su médico si algo le preocupa.',
  )}</p>`,
  title: t('After your hospital stay', 'Después de su hospitalización'),
});

/** The plan after a hospital stay. Each step names the article to read for it. */
export function carePlan(t: Translate, closedSteps: ReadonlySet<string> = new Set()) {
  const steps = [
    ['follow-up', t('Prepare for your follow-up visit', 'Prepárese para su cita de seguimiento'), 'care-manager-2'],
    ['medicines', t('Take your medicines as planned', 'Tome sus medicamentos según lo previsto'), 'care-manager-3'],
    ['pressure', t('Keep an eye on your blood pressure', 'Vigile su presión arterial'), 'care-manager-1'],
  ] as const;
  return {
    goals: [
      {
        goalId: 'recover',
        intervention: steps.map(([interventionId, memberText, topicId]) => ({
          actions: [{ actionDetail: [{ topicId }] }],
          interventionId,
          interventionStatus: closedSteps.has(interventionId) ? 'CLOSED' : 'OPEN',
          memberText,
        })),
        status: steps.every(([id]) => closedSteps.has(id)) ? 'CLOSED' : 'OPEN',
        title: t('Recover well at home', 'Recupérese bien en casa'),
      },
    ],
    name: t('Post-Discharge Care', 'atención posterior al alta'),
    programCode: 'VREK',
  } satisfies CarePlanRecord;
}

import { Engagement } from '@core/models';

/** The illustration behind a questionnaire's texts, which are white. */
export const cardLookOf = (questionnaireId: string | undefined) =>
  questionnaireId === Engagement.QuestionnaireID.IMPROVE_MY_SMILE
    ? ({ aspectRatio: 339 / 265, backgroundColor: '#195A76', illustration: 'ASSESSMENT_CARD_DENTAL' } as const)
    : ({ aspectRatio: 343 / 366, backgroundColor: '#56107a', illustration: 'ASSESSMENT_CARD_MEDICAL' } as const);

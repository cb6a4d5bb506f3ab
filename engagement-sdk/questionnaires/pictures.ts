/*
 * Picks the image for a questionnaire by its id: three ids have a picture of their own, and one
 * that the table lacks gets the check-in picture.
 */
import { Engagement } from '@core/models';

import { getContentImage } from '../utils/contentImage';
import { QUESTIONNAIRE_IMAGE_FORMAT } from './constants';

const { QuestionnaireID: Id } = Engagement;

const names: Partial<Record<string, string>> = {
  [Id.COMPREHENSIVE_MEDICATION_REVIEW]: 'questionnaire_medication_review',
  [Id.IMPROVE_MY_SMILE]: 'questionnaire_smile',
  [Id.POST_DISCHARGE]: 'questionnaire_post_discharge',
};

/** The picture on a questionnaire's card and behind its welcome. */
export const getQuestionnaireImage = (questionnaireId: string) =>
  getContentImage(`${names[questionnaireId] ?? 'questionnaire_check_in'}${QUESTIONNAIRE_IMAGE_FORMAT}`);

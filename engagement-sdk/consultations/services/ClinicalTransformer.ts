/*
 * Takes the questionnaires out of the eligibility answer for the view models of the dashboard and
 * of scheduling.
 */
import { findList } from '@core/service';

import type { EligibleQuestionnaire } from '../../clients/QuestionnaireApi';
import { AbstractResource } from '../../core/AbstractResource';

export class ClinicalTransformer extends AbstractResource {
  transformEligibility(answer: { questionnaires?: EligibleQuestionnaire[] }): EligibleQuestionnaire[] {
    // The spread makes a new array, so a caller can reorder or trim it without changing the list
    // found in the answer.
    return [...findList(answer, 'questionnaires')];
  }
}

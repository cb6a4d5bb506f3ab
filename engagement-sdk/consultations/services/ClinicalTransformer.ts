import type { EligibleQuestionnaire } from '../../clients/QuestionnaireApi';
import { AbstractResource } from '../../core/AbstractResource';

export class ClinicalTransformer extends AbstractResource {
  /** An answer without its list is no answer. */
  transformEligibility({ questionnaires }: { questionnaires?: EligibleQuestionnaire[] }): EligibleQuestionnaire[] {
    if (!questionnaires) throw new Error('The consultations are missing');
    return [...questionnaires];
  }
}

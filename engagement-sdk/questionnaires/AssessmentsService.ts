import { Profile } from '@core/models';
import { refreshAfter } from '@core/service';
import { isTrue } from '@core/utils';

import { PreferenceApi, type PreferenceSummary } from '../clients/PreferenceApi';
import { QuestionnaireApi } from '../clients/QuestionnaireApi';
import { getServiceParams } from '../core/serviceParams';
import type { ServiceScope } from '../core/types';

export type Preference = NonNullable<PreferenceSummary['memberPreference']>[number];

/** What goes with the health assessments: the member's consent, and the document about completed ones. */
export class AssessmentsService {
  private readonly preferenceApi: PreferenceApi;
  private readonly questionnaireApi: QuestionnaireApi;

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    this.preferenceApi = new PreferenceApi(serviceParams.basePath, fetchApi);
    this.questionnaireApi = new QuestionnaireApi(serviceParams.basePath, fetchApi);
  }

  getCompletedAssessments(questionnaireId: string) {
    return this.questionnaireApi.questionnaireControllerDownloadCompletedHCI(questionnaireId);
  }

  /** Records the member's yes to the notice. It is no longer "defaulted" after that. */
  async acceptNotice({ defaulted, preferenceUid }: Preference): Promise<void> {
    const consent = {
      // The answer has it as a text.
      defaulted: isTrue(defaulted),
      preferenceTypeCd: { code: Profile.PreferenceType.HEALTH_RISK_ASSESSMENT },
      preferenceUid,
      preferenceValueCd: { code: Profile.PreferenceValue.YES },
    };
    const { mbrUid } = getServiceParams();
    const body = { memberPreference: [consent] };
    await refreshAfter(
      () => this.preferenceApi.preferenceControllerUpdateCommunicationPreferences(mbrUid, body),
      'communicationPreferences',
    );
  }
}

import { isOfEnumType } from '@core/models';
import { consoleLog } from '@core/utils';

import type { EligibleQuestionnaire } from '../../clients/QuestionnaireApi';
import { EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';
import { AppointmentStatus, questionnaireParams } from '../appointments';
import { ClinicalTransformer } from '../services/ClinicalTransformer';

interface ConsultationsState {
  apiError?: ApiFailure;
  apiLoading: boolean;
  questionnaire?: EligibleQuestionnaire[];
  showCard: boolean;
}

const isKnownStatus = isOfEnumType(AppointmentStatus);

/** The consultations that the member can have, for the dashboard's cards. */
export class CpccDashboardViewModel extends AbstractViewModel<ConsultationsState> {
  private readonly transformer = new ClinicalTransformer();

  getInitialState(): ConsultationsState {
    return { apiLoading: false, showCard: false };
  }

  /** What is shown stays while it is read anew. */
  async load(): Promise<void> {
    this.setState({ apiError: undefined, apiLoading: !this.state.questionnaire });
    try {
      const consultations = this.transformer.transformEligibility(await this.services.cpccService.getEligibility());
      const questionnaire = consultations.filter(({ status }) => isKnownStatus(status));
      this.setState({ questionnaire, showCard: questionnaire.length > 0 });
    } catch (error) {
      consoleLog.warn('Error in getting the consultations', error);
      this.setState({ apiError: new ApiFailure(error) });
    }
    this.setState({ apiLoading: false });
  }

  handleNavigation(consultation: EligibleQuestionnaire, resetQuestionnaire: () => void): void {
    if (consultation.status === String(AppointmentStatus.SCHEDULED_QUESTIONNAIRE_DEFERRED)) {
      resetQuestionnaire();
      this.navigate(EngagementRoutes.DIGITAL_QUESTIONNAIRE, { params: questionnaireParams(consultation) });
      return;
    }
    const { appointmentType } = consultation;
    this.navigate(EngagementRoutes.CPCC_SCHEDULE, { params: { appointmentType } });
  }
}

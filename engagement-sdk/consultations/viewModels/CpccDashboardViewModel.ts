/*
 * Reads the member's consultations for the dashboard and decides where a tap on one leads. `load`
 * fetches them, keeps those whose status the app knows and shows the card if one is left.
 * `handleNavigation` then goes by the status: on to the questionnaire if that was deferred,
 * otherwise to scheduling.
 */
import { isOfEnumType } from '@core/models';

import type { EligibleQuestionnaire } from '../../clients/QuestionnaireApi';
import { EngagementRoutes } from '../../contract';
import type { ApiState } from '../../core/AbstractViewModel';
import { ApiViewModel } from '../../core/ApiViewModel';
import { AppointmentStatus, questionnaireParams } from '../appointments';
import { ClinicalTransformer } from '../services/ClinicalTransformer';

interface ConsultationsState extends ApiState {
  /**
   * Missing until a read has succeeded; an empty array means that the read found nothing to show.
   */
  questionnaire?: EligibleQuestionnaire[];
  showCard: boolean;
}

const isKnownStatus = isOfEnumType(AppointmentStatus);

/** The consultations that the member can have, for the dashboard's cards. */
export class CpccDashboardViewModel extends ApiViewModel<ConsultationsState> {
  private readonly transformer = new ClinicalTransformer();

  getInitialState(): ConsultationsState {
    return { apiLoading: false, showCard: false };
  }

  load(): Promise<boolean> {
    return this.read(async () => {
      const consultations = this.transformer.transformEligibility(await this.services.cpccService.getEligibility());
      // A status outside `AppointmentStatus` drops the consultation, since `handleNavigation`
      // would otherwise send it to scheduling like the rest.
      const questionnaire = consultations.filter(({ status }) => isKnownStatus(status));
      // Both values come from the same filtered list: three consultations with one unknown status
      // leave two and show the card, while a single unknown one leaves none and hides it.
      return { questionnaire, showCard: questionnaire.length > 0 };
    });
  }

  handleNavigation(consultation: EligibleQuestionnaire, beforeQuestionnaire: () => void): void {
    if (consultation.status === String(AppointmentStatus.SCHEDULED_QUESTIONNAIRE_DEFERRED)) {
      // The callback runs before the navigation, so whatever the caller must do first happens
      // while the dashboard is still the current screen.
      beforeQuestionnaire();
      this.navigate(EngagementRoutes.DIGITAL_QUESTIONNAIRE, { params: questionnaireParams(consultation) });
      return;
    }
    const { appointmentType } = consultation;
    // The type tells the two kinds of consultation apart: without one, `getEligibility` of the
    // scheduling view model takes the first consultation in the list.
    this.navigate(EngagementRoutes.CPCC_SCHEDULE, { params: { appointmentType } });
  }
}

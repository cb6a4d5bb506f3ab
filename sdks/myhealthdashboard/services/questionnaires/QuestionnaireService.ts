/*
 * Loads, saves, resets and opts out of questionnaires, and fetches what surrounds them, such as
 * eligible members, certificates and contact details. The first group of methods passes answers
 * through adapters, while the wellness methods mostly return or send the raw form. Loaded forms
 * and lists are cached, so each change has to name the loading methods it makes stale. After
 * drafts that step is left to forgetAnswers, which the caller has to run when the form is done
 * with.
 */
import { Engagement } from '@core/models';
import { resourceCache } from '@core/sdk/resources';
import { AbstractService, refreshAfter } from '@core/service';
import { GET_COMMUNICATION_PREFERENCES, GET_EMAIL } from '@sdks/profile/contract';

import type { DashboardServiceContext } from '../serviceContext';
import {
  QuestionnaireAdapter,
  QuestionnaireEligibleMembersAdapter,
  QuestionnairesAdapter,
  QuestionnairesCertificateAdapter,
} from './adapters/questionnaires';
import { QuestionnaireRecommendationsAdapter } from './adapters/recommendations';
import { SaveQuestionnaireAdapter } from './adapters/save';
import {
  GET_HRA_ELIGIBILITY,
  GET_QUESTIONNAIRE,
  GET_QUESTIONNAIRE_CERTIFICATE,
  GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS,
  GET_QUESTIONNAIRE_RECOMMENDATIONS,
  GET_QUESTIONNAIRES,
  OPT_OUT_OF_QUESTIONNAIRE,
  RESET_QUESTIONNAIRE,
  SAVE_QUESTIONNAIRE,
} from './endpoints';
import type { QuestionnaireDraft, QuestionnaireRequest } from './types';
import type { SaveQuestionnaireRequest } from './wire';

const { COMPLETED } = Engagement.QuestionnaireCompletionStatus;

type Taker = Pick<QuestionnaireRequest, 'memberUid' | 'questionnaireId'>;

/** The health questionnaires, here and, from `getQuestionDetail` on, in the wellness area. */
export class QuestionnaireService extends AbstractService<DashboardServiceContext> {
  /**
   * Fields of a subclass are set after the base constructor has run, so the context can be read
   * here.
   */
  private readonly adapters = {
    certificate: new QuestionnairesCertificateAdapter(this.context),
    eligibleMembers: new QuestionnaireEligibleMembersAdapter(this.context),
    questionnaire: new QuestionnaireAdapter(this.context),
    questionnaires: new QuestionnairesAdapter(this.context),
    recommendations: new QuestionnaireRecommendationsAdapter(this.context),
    save: new SaveQuestionnaireAdapter(this.context),
  };

  async getQuestionnaires() {
    const body = await this.serviceProvider.callService(GET_QUESTIONNAIRES.setParams({ mbrUid: this.mbrUid }));
    return this.adapters.questionnaires.transformResponse(body);
  }

  async getQuestionnaire(request: QuestionnaireRequest) {
    // The member comes from the request and may be a dependent, unlike in the methods that use
    // this.mbrUid.
    const { dateOfBirth, isRx, memberUid: mbrUid, questionnaireId } = request;
    const params = { mbrUid, questionnaireId, dateOfBirth, isRx };
    const body = await this.serviceProvider.callService(GET_QUESTIONNAIRE.setParams(params));
    // The adapter gets the request as well, because isRx is copied from there into the
    // questionnaire.
    return this.adapters.questionnaire.transformResponse(body, request);
  }

  /** Who of the plan may take a questionnaire, the member first. */
  async getEligibleMembers(questionnaireId: string) {
    const params = { mbrUid: this.mbrUid, questionnaireId };
    const body = await this.serviceProvider.callService(GET_QUESTIONNAIRE_ELIGIBLE_MEMBERS.setParams(params));
    return this.adapters.eligibleMembers.transformResponse(body);
  }

  async getQuestionnaireRecommendations({ memberUid: mbrUid, questionnaireId }: Taker) {
    const params = { mbrUid, questionnaireId };
    const body = await this.serviceProvider.callService(GET_QUESTIONNAIRE_RECOMMENDATIONS.setParams(params));
    return this.adapters.recommendations.transformResponse(body);
  }

  async getQuestionnaireCertificate({ completedDate, memberUid, questionnaireId }: Taker & { completedDate: string }) {
    const params = { mbrUid: memberUid, questionnaireId, completedDate };
    const body = await this.serviceProvider.callService(GET_QUESTIONNAIRE_CERTIFICATE.setParams(params));
    return this.adapters.certificate.transformResponse(body);
  }

  /** The open form is newer than what could be loaded, so a draft leaves the caches until `forgetAnswers`. */
  async saveQuestionnaire({ memberUid: mbrUid, ...draft }: QuestionnaireDraft & { memberUid: string }): Promise<void> {
    // Built before the request, so a form that cannot be written throws here and nothing is sent.
    const body = this.adapters.save.transformRequest(draft);
    const params = { mbrUid, questionnaireId: draft.questionnaire.id };
    // A completed save names the list and the follow-ups as stale, a draft names nothing. The form
    // itself is left out in both cases, so its cached copy stays until forgetAnswers. The methods
    // are passed as references and not called; an arrow function around one would be a different
    // function from the one named elsewhere.
    await refreshAfter(
      () => this.serviceProvider.callService(SAVE_QUESTIONNAIRE.setParams(params), body),
      ...(draft.status === COMPLETED ? [this.getQuestionnaires, ...this.followUps] : []),
    );
  }

  /** The next to open a questionnaire sees what was saved in the meantime. */
  forgetAnswers(): void {
    // The follow-ups are not cleared here, since they depend on completed questionnaires and a
    // completed save refreshes them itself.
    resourceCache(this.getQuestionnaire).clear();
    resourceCache(this.getQuestionnaires).clear();
  }

  async getHRAEligibility(): Promise<boolean> {
    const endpoint = GET_HRA_ELIGIBILITY.setParams({ mbrUid: this.mbrUid });
    return (await this.serviceProvider.callService(endpoint)).eligible;
  }

  /** With a `linkId` only that question, or category, with what belongs to it. */
  getQuestionDetail(questionnaireId: string, isRx?: boolean, linkId?: string) {
    const params = { mbrUid: this.mbrUid, questionnaireId, isRx, linkId };
    // Returns the raw answer of the same endpoint as getQuestionnaire. It skips the adapter, so
    // revealed texts are neither tied to their options nor made mandatory.
    return this.serviceProvider.callService(GET_QUESTIONNAIRE.setParams(params));
  }

  /**
   * Sends a body that is already in the form of the wire, for the member of the service, and
   * refreshes through `change` whatever the status is.
   */
  saveAnsweredQuestions(questionnaireId: string, body: SaveQuestionnaireRequest): Promise<unknown> {
    return this.change(() => {
      const endpoint = SAVE_QUESTIONNAIRE.setParams({ mbrUid: this.mbrUid, questionnaireId });
      return this.serviceProvider.callService(endpoint, body);
    });
  }

  callQuestionSubmit(
    questionnaireId: string,
    { item }: Pick<SaveQuestionnaireRequest, 'item'>,
    _passThrough?: unknown,
  ) {
    // The parameter type leaves out the status because it is fixed here. The third argument is
    // accepted and ignored.
    return this.saveAnsweredQuestions(questionnaireId, { item, status: COMPLETED });
  }

  callOptout(questionnaireId: string): Promise<unknown> {
    const params = { mbrUid: this.mbrUid, questionnaireId };
    return this.change(() => this.serviceProvider.callService(OPT_OUT_OF_QUESTIONNAIRE.setParams(params)));
  }

  resetQuestionnaire(questionnaireId: string): Promise<unknown> {
    const params = { mbrUid: this.mbrUid, questionnaireId };
    return this.change(() => this.serviceProvider.callService(RESET_QUESTIONNAIRE.setParams(params)));
  }

  async getEligibility() {
    const endpoint = GET_QUESTIONNAIRES.setParams({ mbrUid: this.mbrUid });
    // The same list as in getQuestionnaires but without its adapter: days are still texts, and a
    // missing status stays missing.
    return (await this.serviceProvider.callService(endpoint)).questionnaires;
  }

  async getEmailAddress(): Promise<string> {
    const { email } = await this.serviceProvider.callService(GET_EMAIL.setParams({ mbrUid: this.mbrUid }));
    // Takes the first address of the list, and gives an empty string if there is none.
    return email?.[0]?.emailAddress ?? '';
  }

  getCommunicationPreference(mbrUid: string) {
    return this.serviceProvider.callService(GET_COMMUNICATION_PREFERENCES.setParams({ mbrUid }));
  }

  /** What depends on who has finished a questionnaire. */
  private get followUps() {
    // Both saveQuestionnaire and `change` use this list, so a new method that depends on
    // completion belongs here.
    return [this.getEligibleMembers, this.getQuestionnaireRecommendations];
  }

  /**
   * For changes made outside an open form. Unlike saveQuestionnaire it names getQuestionnaire too,
   * as no newer copy is being edited.
   */
  private change(call: () => Promise<unknown>): Promise<unknown> {
    return refreshAfter(call, this.getQuestionnaire, this.getQuestionnaires, ...this.followUps);
  }
}

/*
 * Keeps the state of a questionnaire's welcome screen and runs the requests behind it: the
 * opt-out, the look-up of the consent and the nurse line. The opt-out and the look-up follow one
 * course: drop the old outcome, raise loading, then store the new outcome and lower loading in one
 * update before a callback is called. The look-up and the nurse line go through latest, and leave
 * the state alone when it returns nothing. The remaining methods reset parts of the state, track,
 * or navigate with the params that the next screen reads.
 */
import { capitalizeOnly } from '@core/format';
import { Profile } from '@core/models';
import { consoleLog, isTrue } from '@core/utils';

import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import { failWith, hasFailed } from '../../core/ApiFailure';
import type { TrackMethod } from '../../core/types';
import type { ProgramUIModel } from '../../programs/data/types';
import { filterPrograms } from '../../programs/services/filterPrograms';
import type { Preference } from '../AssessmentsService';
import { describeHours, isClosedToday } from './nurseLineHours';

export enum ProgramIds {
  CSMNGT = 'CSMNGT',
}

/**
 * The flag loaded tells that a request has ended, well or badly, and showError tells which of the
 * two it was.
 */
interface Outcome<Data> {
  data: Data;
  error?: unknown;
  loaded: boolean;
  showError: boolean;
}

interface WelcomeState {
  adaGinaPreference: Outcome<Preference>;
  /** An opt-out or a look-up of the preference is running. */
  loading: boolean;
  nurseHelpLineLink: {
    /**
     * Present only when the nurse line was found with a phone number.
     */
    programs?: ProgramUIModel;
    showLink: boolean;
    /** The line is closed: pressing the link tells its hours. */
    showPopup: boolean;
    workingHours?: string;
  };
  optout: Outcome<boolean>;
}

/**
 * Lacks data, because its type differs between the outcomes. Whoever spreads this adds it.
 */
const noOutcome = { loaded: false, showError: false };

export class WelcomeScreenViewModel extends AbstractViewModel<WelcomeState> {
  /**
   * Makes new objects on every call, so the clearing methods can take a single part from here. The
   * nurse link starts out shown, before any program is known.
   */
  getInitialState(): WelcomeState {
    return {
      adaGinaPreference: { ...noOutcome, data: {} },
      loading: false,
      nurseHelpLineLink: { showLink: true, showPopup: false },
      optout: { ...noOutcome, data: false },
    };
  }

  cleanViewModel(): void {
    this.setState(this.getInitialState());
  }

  clearOptout(): void {
    // Passes one key and relies on setState to keep the others, as the updates below do.
    this.setState({ optout: this.getInitialState().optout });
  }

  clearADAGINA(): void {
    this.setState({ adaGinaPreference: this.getInitialState().adaGinaPreference });
  }

  cleanNurseHelpLineLink(): void {
    this.setState({ nurseHelpLineLink: this.getInitialState().nurseHelpLineLink });
  }

  trackAnalyticsAction(tag?: string, data?: Record<string, unknown>): void {
    this.trackAnalytics(tag, data, 'trackAction');
  }

  trackAnalyticsState(tag?: string, data?: Record<string, unknown>): void {
    this.trackAnalytics(tag, data, 'trackState');
  }

  /**
   * Failures are logged and stored instead of thrown, so the caller learns the result from the
   * callbacks or the state, not from a rejected promise.
   */
  async callOptout(questionnaireId: string, onSuccess: () => void, onFailure: () => void): Promise<void> {
    this.clearOptout();
    this.setState({ loading: true });
    try {
      await this.services.clinicalService.callOptout(questionnaireId);
    } catch (error) {
      consoleLog.warn('Error fetching Optout API Response', error);
      this.setState({ loading: false, optout: { data: false, error, loaded: true, showError: true } });
      onFailure();
      return;
    }
    // Stands outside the try block, so an exception from onSuccess is not taken for a failed
    // opt-out.
    this.setState({ loading: false, optout: { data: true, loaded: true, showError: false } });
    onSuccess();
  }

  /** Looks for the consent to the health check-in that the member has yet to give. */
  async communicationPreference(
    onResult: (found: boolean, preference: Preference) => void,
    onError: () => void,
  ): Promise<void> {
    this.clearADAGINA();
    this.setState({ loading: true });
    // The given outcome is laid over the defaults: end({}) stores loaded true, showError false and
    // empty data.
    const end = (outcome: Partial<WelcomeState['adaGinaPreference']>) =>
      this.setState({ adaGinaPreference: { ...noOutcome, data: {}, loaded: true, ...outcome }, loading: false });

    // Reports the preference as found, with an empty object and without a request.
    if (this.shouldBypassAdaGinaForSnapMember()) {
      end({});
      onResult(true, {});
      return;
    }
    // The rejection is turned into a value before latest sees it, and hasFailed recognizes that
    // value below.
    const preferences = await this.latest(
      () => this.getPreferences().catch(failWith('Error in getting Preference API Response')),
      'preferences',
    );
    // Neither callback is called here, and loading keeps its value. An empty list is truthy, so it
    // passes and ends as not found.
    if (!preferences) return;
    if (hasFailed(preferences)) {
      end({ error: preferences, showError: true });
      onError();
      return;
    }
    // A preference that is still at its default has not been answered. With defaulted 'true' the
    // health entry is found; with 'false' the member has agreed, and the callback gets false and
    // an empty object.
    const preference = preferences.find(
      ({ defaulted, preferenceTypeCd }) =>
        preferenceTypeCd.code === Profile.PreferenceType.HEALTH_RISK_ASSESSMENT && isTrue(defaulted),
    );
    end({ data: preference ?? {} });
    onResult(preference !== undefined, preference ?? {});
  }

  private async getPreferences() {
    const { memberPreference } = await this.services.clinicalService.getCommunicationPreference(this.mbrUid);
    // Without the list nobody knows whether the member has consented.
    if (!Array.isArray(memberPreference)) throw new Error('The preferences are not a list');
    return memberPreference;
  }

  /**
   * Both conditions must hold, and a missing isSnapMember counts as no.
   */
  shouldBypassAdaGinaForSnapMember(): boolean {
    return (
      (this.serviceParams.isSnapMember ?? false) &&
      this.isFeatureEnabled(EngagementFeatures.SNAP_BYPASS_ADAGINA_CONSENT)
    );
  }

  async getNurseContent(): Promise<void> {
    this.setState({ loading: false });
    this.cleanNurseHelpLineLink();
    const link = await this.latest(
      () => this.getNurseLine().catch(failWith('Error fetching featured programs ')),
      'nurseLine',
    );
    if (!link) return;
    // A failure hides the link instead of showing an error.
    this.setState({ nurseHelpLineLink: hasFailed(link) ? { showLink: false, showPopup: false } : link });
  }

  private async getNurseLine(): Promise<WelcomeState['nurseHelpLineLink']> {
    const content = await this.services.programsContentService.getContent();
    const programs = await this.services.programsService.getPrograms(content);
    const { displayPrograms } = filterPrograms(programs, this.engagement.features.getValue());
    const nurseLine = displayPrograms.find(({ id }) => id === ProgramIds.CSMNGT);
    // Without a number there is nothing to dial or to tell, so the link is hidden.
    if (!nurseLine?.phone) return { showLink: false, showPopup: false };
    const schedule = nurseLine.hours?.regularHoursOfOperation ?? [];
    // When isClosedToday gives undefined, the popup depends on whether hours has any entry at all.
    // On a Saturday with only a Monday-Friday line the answer is undefined, hours is not empty,
    // and the popup is shown. A program without hours is dialed directly.
    return {
      programs: nurseLine,
      showLink: true,
      showPopup: isClosedToday(schedule) ?? Object.keys(nurseLine.hours ?? {}).length > 0,
      workingHours: this.setWorkingHours(nurseLine, this.engagement.content.getValue().programs.hours),
    };
  }

  setWorkingHours({ hours }: Pick<ProgramUIModel, 'hours'>, labels: Parameters<typeof describeHours>[1]): string {
    return describeHours(hours?.regularHoursOfOperation ?? [], labels);
  }

  getMemberName(questionnaireId: string): string {
    // The wider type makes a lookup by any string possibly undefined, so an unknown id gives a
    // greeting without a title.
    const texts: Partial<Record<string, { title: string }>> =
      this.engagement.content.getValue().questionnaire.welcomeContent;
    const { firstName = '' } = this.engagement.config.contextLink;
    // No space is put in between, so the title has to end with its own: 'Hi ' and 'RUTH ANN' give
    // 'Hi Ruth ann,'.
    return `${texts[questionnaireId]?.title ?? ''}${capitalizeOnly(firstName)},`;
  }

  isFeatureEnabled(feature: EngagementFeatures): boolean {
    return this.engagement.hasFeature(feature);
  }

  navigateToADAGINAScreen(questionnaireId: string, isRx: boolean | undefined, preference: Preference): void {
    // Decided here and sent along, so the notice screen can skip itself without asking again.
    const bypassAdaGinaConsent = this.shouldBypassAdaGinaForSnapMember();
    this.navigate(EngagementRoutes.ADA_GINA_SCREEN, {
      params: { bypassAdaGinaConsent, isRx, preference, questionnaireId },
    });
  }

  navigateToDigitalQuestionnaireScreen(questionnaireId: string, isRx?: boolean): void {
    // Starts at the same index and screen as the notice does for a questionnaire without
    // categories.
    this.navigate(EngagementRoutes.DIGITAL_QUESTIONNAIRE, { params: { index: 0, isRx, questionnaireId, screen: 1 } });
  }

  navigateToDigitalCategoryScreen(questionnaireId: string, isRx?: boolean): void {
    this.navigate(EngagementRoutes.QUESTIONNAIRE_CATEGORY, { params: { isRx, questionnaireId } });
  }

  navigateToDashboardScreen(): void {
    this.navigate(EngagementRoutes.DASHBOARD);
  }

  private trackAnalytics(tag: string | undefined, data: Record<string, unknown> | undefined, method: TrackMethod) {
    // Tags come from optional configuration, and without one nothing is sent.
    if (tag) this.track(EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW, tag, data, method);
  }
}

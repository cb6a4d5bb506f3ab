import { CommonModalEvent, eventBus } from '@core/events';
import { requireField, settleWrite, UnsettledWriteError } from '@core/service';
import { consoleLog } from '@core/utils';

import { EngagementRoutes } from '../contract';
import { AbstractViewModel, type LoadingState } from '../core/AbstractViewModel';
import { hasFailed } from '../core/ApiFailure';
import type { DailyLogs } from '../devices/services/DeviceIntegrationService';
import type { SelfReportedActivity, SelfReportingCmsContent } from '../documents/types/plans';
import {
  getEarliestDay,
  isOverLimit,
  isReported,
  isSubmissionAllowed,
  newEntry,
  type ReportEntry,
  toReport,
} from './entries';

interface SelfReportedState extends LoadingState {
  activities: readonly ReportEntry[];
  activityContent?: SelfReportedActivity;
  /** A report is on its way. */
  apiLoading: boolean;
  content?: SelfReportingCmsContent;
  /** The fields show what is missing. */
  doValidation: boolean;
  logs: DailyLogs;
  /** How often the days of the form were held back. */
  refusals: number;
  /** The report was accepted, and the member stays here. */
  message?: string;
  sendingError?: unknown;
}

/** A report has room for so many days. */
export const MAX_COUNT = 6;

const noLogs: DailyLogs = { dailyLogs: new Map(), minutesLogs: new Map() };

/** The form by which members report a habit that no device measures. */
export class SelfReportedViewModel extends AbstractViewModel<SelfReportedState> {
  getInitialState(): SelfReportedState {
    return {
      activities: [newEntry()],
      apiLoading: false,
      doValidation: false,
      loading: true,
      logs: noLogs,
      refusals: 0,
    };
  }

  async getContent(activityId: string): Promise<void> {
    // What was typed for another activity must not be sent as this one.
    if (this.state.activityContent?.activityId !== activityId)
      this.setState({ activities: [newEntry()], activityContent: undefined });
    this.setState({ doValidation: false, message: undefined, refusals: 0, sendingError: undefined });
    const isRead = await this.read(async () => {
      const content = await this.services.selfReportingContentService.getContent();
      const activityContent = content.activities.find((activity) => activity.activityId === activityId);
      return { activityContent, content, logs: noLogs };
    });
    if (!isRead) return;
    const title = this.state.activityContent?.activity;
    if (title) this.engagement.headerListener.emit({ route: EngagementRoutes.SELF_REPORTED, title });
    void this.fetchDailyLogs(activityId);
  }

  addActivity(): void {
    const activities = [...this.state.activities, newEntry()];
    this.setState({ activities, doValidation: false, message: undefined, refusals: 0 });
  }

  removeActivity(id: number): void {
    this.setState({ activities: this.state.activities.filter((entry) => entry.id !== id) });
  }

  change(id: number, changes: Partial<ReportEntry>): void {
    const activities = this.state.activities.map((entry) => (entry.id === id ? { ...entry, ...changes } : entry));
    this.setState({ activities, message: undefined });
    const activityId = this.state.activityContent?.activityId;
    // It may be a day before those that were read.
    if (changes.activityDate && activityId) void this.fetchDailyLogs(activityId);
  }

  isOverLimit(entry: ReportEntry): boolean {
    const { activities, activityContent, logs } = this.state;
    return activityContent !== undefined && isOverLimit(activityContent.activityId, entry, activities, logs);
  }

  /** A member who came from the tracker goes back there. Otherwise the rewards say that it went well. */
  async submitReport(isFromTracker: boolean): Promise<void> {
    const { activities, activityContent, apiLoading, content, refusals } = this.state;
    if (apiLoading || !activityContent || !content || this.isEmulatedUser) return;
    this.trackEvent();
    this.setState({ doValidation: true, message: undefined, sendingError: undefined });
    const heldBack = activities.filter((entry) => this.isOverLimit(entry));
    const sent = activities.filter((entry) => !heldBack.includes(entry));
    if (sent.length === 0 || !isSubmissionAllowed(activities, activityContent.activityId)) {
      this.setState({ refusals: refusals + 1 });
      return;
    }

    this.setState({ apiLoading: true });
    // The form may be that of another activity by the time that the answer comes.
    const isOpen = () => this.state.activityContent?.activityId === activityContent.activityId;
    try {
      await this.send(activityContent, sent);
      this.services.deviceIntegrationService.clearCache();
      if (isOpen()) this.goOn(heldBack, isFromTracker);
    } catch (sendingError) {
      consoleLog.warn('Failed to send a report', sendingError);
      if (isOpen()) this.setState({ sendingError });
      else this.tellOfLateFailure(activityContent.activity, sendingError);
    }
    this.setState({ apiLoading: false });
  }

  private goOn(heldBack: ReportEntry[], isFromTracker: boolean): void {
    const { activityContent, content } = this.state;
    const isDone = heldBack.length === 0;
    this.setState({ activities: isDone ? [newEntry()] : heldBack, doValidation: !isDone });
    const from = [EngagementRoutes.SELF_REPORTED];
    if (isDone && isFromTracker) this.navigateBack({ from });
    else if (isDone && this.engagement.hasScreen(EngagementRoutes.MY_REWARDS)) {
      const params = { id: Date.now(), label: activityContent?.activity, selfReportedMessage: content?.reportSuccess };
      this.navigate(EngagementRoutes.MY_REWARDS, { from, params });
    } else {
      this.setState({ message: content?.reportSuccess });
      void this.fetchDailyLogs(activityContent?.activityId ?? '');
    }
  }

  private tellOfLateFailure(title: string, error: unknown): void {
    const { notSent, sendUnsettled } = this.engagement.content.getValue().selfReported;
    const message = error instanceof UnsettledWriteError ? sendUnsettled : notSent;
    eventBus.emit(CommonModalEvent.SHOW, { message, title });
  }

  /** A second report would count on top of the first. */
  private async send(activity: SelfReportedActivity, entries: ReportEntry[]): Promise<void> {
    const { activityId } = activity;
    const reports = entries.map((entry) => toReport(activity, entry));
    const before = this.state.logs;
    const { deviceIntegrationService, selfReportingService } = this.services;
    const find = async () => {
      const after = await deviceIntegrationService.getDailyLogs(activityId, getEarliestDay(entries));
      return isReported(activityId, entries, before, after) && { status: 'success' };
    };
    const write = async () => ({
      status: requireField(await selfReportingService.postSelfReporting(reports), 'status'),
    });
    const { status } = await settleWrite(write, { find, sent: reports });
    if (status !== 'success') throw new Error('The report was not accepted');
  }

  private async fetchDailyLogs(activityId: string): Promise<void> {
    const since = getEarliestDay(this.state.activities);
    const logs = await this.latest(
      () => this.services.deviceIntegrationService.getDailyLogs(activityId, since),
      'logs',
    );
    if (logs && !hasFailed(logs)) this.setState({ logs });
  }

  private trackEvent(): void {
    const { activityContent, content } = this.state;
    const tag = content?.tags.find(({ code }) => code === activityContent?.activityId)?.tag;
    if (tag) this.track(EngagementRoutes.SELF_REPORTED, `My Rewards - ${tag} - Self Reported Form - Submit Button`);
  }
}

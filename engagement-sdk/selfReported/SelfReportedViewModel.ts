import { consoleLog } from '@core/utils';

import { EngagementRoutes } from '../contract';
import { AbstractViewModel } from '../core/AbstractViewModel';
import type { DailyLogs } from '../devices/services/DeviceIntegrationService';
import type { SelfReportedActivity, SelfReportingCmsContent } from '../documents/types/plans';
import { isOverLimit, isSubmissionAllowed, newEntry, type ReportEntry, toReport } from './entries';

interface SelfReportedState {
  activities: readonly ReportEntry[];
  activityContent?: SelfReportedActivity;
  /** A report is on its way. */
  apiLoading: boolean;
  content?: SelfReportingCmsContent;
  /** The fields show what is missing. */
  doValidation: boolean;
  failed?: 'load' | 'send';
  loading: boolean;
  logs: DailyLogs;
  /** The report was accepted, and the member stays here. */
  message?: string;
}

/** A report has room for so many days. */
export const MAX_COUNT = 6;

const noLogs: DailyLogs = { dailyLogs: new Map(), minutesLogs: new Map() };

/** The form by which members report a habit that no device measures. */
export class SelfReportedViewModel extends AbstractViewModel<SelfReportedState> {
  getInitialState(): SelfReportedState {
    return { activities: [newEntry()], apiLoading: false, doValidation: false, loading: true, logs: noLogs };
  }

  async getContent(activityId: string): Promise<void> {
    // What was typed for another activity must not be sent as this one.
    const isSame = this.state.activityContent?.activityId === activityId && this.state.activities.length > 0;
    const activities = isSame ? this.state.activities : [newEntry()];
    this.setState({ activities, doValidation: false, failed: undefined, loading: true, message: undefined });
    try {
      const content = await this.services.selfReportingContentService.getContent();
      const activityContent = content.activities.find((activity) => activity.activityId === activityId);
      const title = activityContent?.activity;
      if (title) this.engagement.headerListener.emit({ route: EngagementRoutes.SELF_REPORTED, title });
      this.setState({ activityContent, content, loading: false, logs: noLogs });
      void this.fetchDailyLogs(activityId);
    } catch (error) {
      consoleLog.warn('Failed to load the self-reported activities', error);
      this.setState({ failed: 'load', loading: false });
    }
  }

  addActivity(): void {
    this.setState({ activities: [...this.state.activities, newEntry()], doValidation: false, message: undefined });
  }

  removeActivity(id: number): void {
    this.setState({ activities: this.state.activities.filter((entry) => entry.id !== id) });
  }

  change(id: number, changes: Partial<ReportEntry>): void {
    const activities = this.state.activities.map((entry) => (entry.id === id ? { ...entry, ...changes } : entry));
    this.setState({ activities, message: undefined });
  }

  isOverLimit(entry: ReportEntry): boolean {
    const { activities, activityContent, logs } = this.state;
    return activityContent !== undefined && isOverLimit(activityContent.activityId, entry, activities, logs);
  }

  /** A member who came from the tracker goes back there. Otherwise the rewards say that it went well. */
  async submitReport(isFromTracker: boolean): Promise<void> {
    const { activities, activityContent, apiLoading, content } = this.state;
    if (apiLoading || !activityContent || !content || this.isEmulatedUser) return;
    this.trackEvent();
    this.setState({ doValidation: true, failed: undefined, message: undefined });
    if (!isSubmissionAllowed(activities, activityContent.activityId)) return;
    const heldBack = activities.filter((entry) => this.isOverLimit(entry));
    const sent = activities.filter((entry) => !heldBack.includes(entry));
    if (sent.length === 0) return;

    this.setState({ apiLoading: true });
    try {
      const reports = sent.map((entry) => toReport(activityContent, entry));
      const { status } = await this.services.selfReportingService.postSelfReporting(reports);
      if (status !== 'success') throw new Error('The report was not accepted');
    } catch (error) {
      consoleLog.warn('Failed to send a report', error);
      this.setState({ apiLoading: false, failed: 'send' });
      return;
    }
    this.services.deviceIntegrationService.clearCache();
    const isDone = heldBack.length === 0;
    this.setState({ activities: isDone ? [newEntry()] : heldBack, apiLoading: false, doValidation: !isDone });
    const from = [EngagementRoutes.SELF_REPORTED];
    if (isDone && isFromTracker) this.navigateBack({ from });
    else if (isDone && this.engagement.hasScreen(EngagementRoutes.MY_REWARDS)) {
      const { activity } = activityContent;
      const params = { id: Date.now(), label: activity, selfReportedMessage: content.reportSuccess };
      this.navigate(EngagementRoutes.MY_REWARDS, { from, params });
    } else {
      this.setState({ message: content.reportSuccess });
      void this.fetchDailyLogs(activityContent.activityId);
    }
  }

  private async fetchDailyLogs(activityId: string): Promise<void> {
    const logs = await this.services.deviceIntegrationService.getDailyLogs(activityId);
    if (this.state.activityContent?.activityId === activityId) this.setState({ logs });
  }

  private trackEvent(): void {
    const { activityContent, content } = this.state;
    const tag = content?.tags.find(({ code }) => code === activityContent?.activityId)?.tag;
    if (tag) this.track(EngagementRoutes.SELF_REPORTED, `My Rewards - ${tag} - Self Reported Form - Submit Button`);
  }
}

import { CoreFeatures } from '@core/features';
import { crashReporting } from '@platform/vendors';

import { toLogText } from '../format';
import type { LogRecord } from '../types';
import { RemoteTransport } from './RemoteTransport';

// The crash reporter keeps an attribute until it is given another value.
const reportedFields = new Set<string>();

/** Keeps a member's id, and the details of their log lines, out of the reports of whoever comes next. */
export function forgetMemberInCrashReports(): void {
  void crashReporting.setUserId('');
  void crashReporting.setAttributes(Object.fromEntries([...reportedFields].map((field) => [field, ''])));
  reportedFields.clear();
}

export class CrashlyticsTransport extends RemoteTransport {
  override shouldLog(level: string, data?: Record<string, unknown>): boolean {
    // The feature set is rebuilt on every read, so the cheap test comes first.
    return (
      super.shouldLog(level, data) && this.businessContext.enabledFeatures.has(CoreFeatures.LOG_ALERTS_IN_CRASHLYTICS)
    );
  }

  async write(message: string, data: LogRecord): Promise<void> {
    if (!this.shouldLog(data.level, data)) return;
    await this.prepareAttributes(data);
    crashReporting.log(message);
  }

  async writeError(error: Error, data: LogRecord): Promise<void> {
    if (!this.shouldLog(data.level, data)) return;
    await this.prepareAttributes(data);
    crashReporting.recordError(error);
  }

  private async prepareAttributes(data: LogRecord): Promise<void> {
    const attributes = Object.entries(data).map(([field, value]) => [field, toLogText(value)] as const);
    for (const [field] of attributes) reportedFields.add(field);
    await Promise.all([
      crashReporting.setUserId(typeof data.mbrUid === 'string' ? data.mbrUid : ''),
      crashReporting.setAttributes(Object.fromEntries(attributes)),
    ]);
  }
}

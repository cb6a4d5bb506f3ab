/*
 * Starts and stops session replay, sends a member's details to it as numbered events, and passes
 * the address of the recording on to surveys and crash reports. The cookie listener's remover sits
 * in one module variable, so each start needs its stop before the next one; otherwise the earlier
 * listener could no longer be removed.
 */
import type { MemberContext } from '@core/models';
import { consoleLog } from '@core/utils';
import { crashReporting, sessionReplay, surveys } from '@platform/vendors';

/** The event ids that the session-replay vendor has given us. */
enum QuantumServerParams {
  WEBGUID = 396,
  GROUP_ID = 403,
  LINE_OF_BUSINESS = 404,
  BRAND = 405,
  PRODUCT_TYPE = 407,
  SUBSCRIBER = 408,
  SOURCE_SYSTEM = 410,
  UNDERWRITING_STATE = 419,
  CONSOLE_LOG = 529,
}

interface QuantumMetricSettings {
  key: string;
  subscriptionId: string;
  /** The vendor's session search page, ending where a query can follow. */
  url: string;
}

let stopListening: (() => void) | undefined;

/** Lets a crash report or a survey answer be traced to its recording. */
async function publishSessionUrl(url: string, cookie: string): Promise<void> {
  try {
    const sessionUrl = `${url}ts=2month&autoreplay=true&qmsessioncookie=${encodeURIComponent(cookie)}`;
    // Surveys come first, so they keep the address even if the crash reporter rejects it.
    surveys.setCustomParameter('a.sessionUrl', sessionUrl);
    await crashReporting.setAttribute('qmsessionurl', sessionUrl);
  } catch (error) {
    consoleLog.error('Error in session cookie callback:', error);
  }
}

export function initQuantumMetric({ key, subscriptionId, url }: QuantumMetricSettings): void {
  sessionReplay.start(subscriptionId, key);
  stopListening = sessionReplay.onSessionCookie((cookie) => void publishSessionUrl(url, cookie));
}

export function stopQuantumMetric(): void {
  stopListening?.();
  sessionReplay.stop();
}

export function setQuantumEvents({ brand, groupId, memberBusinessUnit, webGuid }: MemberContext): void {
  // A throw skips the events that follow, but never reaches the login event or the effect that
  // called this.
  try {
    sessionReplay.sendEvent(QuantumServerParams.WEBGUID, webGuid);
    sessionReplay.sendEvent(QuantumServerParams.BRAND, brand?.brandCodes[0]);
    sessionReplay.sendEvent(QuantumServerParams.LINE_OF_BUSINESS, memberBusinessUnit);
    sessionReplay.sendEvent(QuantumServerParams.GROUP_ID, groupId);
  } catch (error) {
    consoleLog.error(error);
  }
}

import { poll } from '@core/device';
import { Claims } from '@core/models';

import type { ClaimDraft } from '../../services/types';

const Status = Claims.ClaimDraftStatusCode;

const POLL_INTERVAL = 2000;
const TIME_LIMIT = 10 * 60_000;
const FAILURES_IN_A_ROW = 3;

/** Asks for a draft until its bill has been read. Rejects when that fails or takes too long; gives nothing once aborted. */
export async function waitForDraft(load: () => Promise<ClaimDraft | undefined>, signal: AbortSignal) {
  const deadline = Date.now() + TIME_LIMIT;
  let failures = 0;

  async function ask(): Promise<ClaimDraft | undefined> {
    let draft: ClaimDraft | undefined;
    try {
      draft = await load();
      failures = 0;
    } catch (error) {
      if (++failures === FAILURES_IN_A_ROW) throw error;
    }
    if (draft?.status === Status.CLAIM_ERROR) throw new Error('The bill could not be read');
    if (draft && draft.status !== Status.VALIDATION_IN_PROGRESS) return draft;
    // A failed question tells nothing of the bill. After a long absence the first one may fail.
    if (failures === 0 && Date.now() > deadline) throw new Error('Reading the bill timed out');
    return undefined;
  }

  return poll(ask, { interval: POLL_INTERVAL, signal });
}

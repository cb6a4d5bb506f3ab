import { permissions } from '@platform/permissions';

import { storage, StorageNamespace } from '../../storage';
import { type AskHistory, shouldShowPopup } from './askRules';

const KEY = 'history';
const NEVER_ASKED: AskHistory = { pagesViewed: 0, timesAsked: 0 };

const store = () => storage(StorageNamespace.NotificationsAsk);

/** A damaged record counts as none, or the question would never come again. */
async function readHistory(): Promise<AskHistory> {
  const stored = await store()
    .getObject(KEY, NEVER_ASKED)
    .catch(() => NEVER_ASKED);
  const { lastAskedDate, pagesViewed, timesAsked } = stored;
  const isSound =
    [pagesViewed, timesAsked].every(Number.isInteger) && (!lastAskedDate || Date.parse(lastAskedDate) > 0);
  return isSound ? stored : NEVER_ASKED;
}

/** The permission is the phone's, so the counters are kept for the phone and not for a member. */
export const notificationsAskManager = {
  async countPage(): Promise<void> {
    const history = await readHistory();
    await store().setObject(KEY, { ...history, pagesViewed: history.pagesViewed + 1 });
  },

  async hasPreAsk(): Promise<boolean> {
    const [history, status] = await Promise.all([readHistory(), permissions.check('notifications')]);
    return shouldShowPopup({ ...history, permissionsStatus: status === 'undetermined' ? 'denied' : status });
  },

  async userMadeDecision(): Promise<void> {
    const { timesAsked } = await readHistory();
    const history: AskHistory = { lastAskedDate: new Date().toISOString(), pagesViewed: 0, timesAsked: timesAsked + 1 };
    await store().setObject(KEY, history);
  },
};

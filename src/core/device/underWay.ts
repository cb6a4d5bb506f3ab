import { whenInFront } from '@platform/appState/whenInFront';

import { onMemberChange } from '../lifecycle';

const underWay = new Set<symbol>();
// What a change of member cuts off never ends.
onMemberChange(() => underWay.clear());

/** Whether something that the member has pressed is still being carried out, or has failed while nobody could see it. */
export const isActionUnderWay = () => underWay.size > 0;

/** Runs what the member has pressed, and counts it among what is under way. */
export async function whileUnderWay<T>(action: () => Promise<T>): Promise<T> {
  const entry = Symbol('action');
  underWay.add(entry);
  try {
    const answer = await action();
    underWay.delete(entry);
    return answer;
  } catch (error) {
    void whenInFront().then(() => underWay.delete(entry));
    throw error;
  }
}

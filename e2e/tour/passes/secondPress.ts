import { comesToRest } from '../../support/activity';
import { BACKGROUND_OPERATIONS } from '../exceptions';
import type { Control } from './observer';
import type { Walker } from './Walker';

/** A finger that comes down twice does so within this time. */
const PAUSE_MS = 300;
const ACTS_AT_ONCE = /button|switch|checkbox/;

/** What is pressed, and what lies in its place afterwards, if a second press there could do something else. */
export const changeOfHands = (pressed: Control, next?: Control): string | undefined =>
  next && next.build !== pressed.build && ACTS_AT_ONCE.test(next.role) ? `${pressed.build} ${next.build}` : undefined;

export async function writesSince({ sandbox }: Walker, time: number): Promise<string[]> {
  return (await sandbox.requests())
    .filter(({ isRead, startedAt }) => !isRead && startedAt >= time)
    .flatMap(({ operations }) => operations.at(-1) ?? [])
    .filter((operation) => !BACKGROUND_OPERATIONS.test(operation));
}

/** A second press still means what was there before, so it must send nothing that one press alone doesn't. */
export async function pressTwice(walker: Walker, { key }: Control, sentByOne: string[]): Promise<string[]> {
  const startedAt = Date.now();
  const handle = await walker.page.evaluateHandle((control) => __observer.show(control), key);
  const hit = await handle.evaluate(async (node, pause) => {
    const { x = 0, y = 0, width = 0, height = 0 } = node?.getBoundingClientRect() ?? {};
    node?.click();
    await new Promise((resolve) => setTimeout(resolve, pause));
    const next = __observer.at(x + width / 2, y + height / 2);
    if (next) __observer.find(next.key)?.click();
    return next?.name;
  }, PAUSE_MS);
  await comesToRest(walker.page);
  if (hit === undefined) return [];
  const added = new Set((await writesSince(walker, startedAt)).filter((operation) => !sentByOne.includes(operation)));
  return [...added].map((operation) => `a second press in the same place hits "${hit}" and sends ${operation}`);
}

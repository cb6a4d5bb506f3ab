import { screen } from '@testing-library/react-native';

/** The part of React's own record of a drawn element that is read here. */
interface Fiber {
  alternate: Fiber | null;
  child: Fiber | null;
  flags: number;
  return: Fiber | null;
  sibling: Fiber | null;
  stateNode: { current: Fiber };
  tag: number;
  type: unknown;
}

const COMPONENT_TAGS = new Set([0, 1, 11, 14, 15]);
const PERFORMED_WORK = 1;

function* childrenOf({ child }: Fiber): Generator<Fiber> {
  for (let each = child; each; each = each.sibling) yield each;
}

const isComponent = ({ tag }: Fiber) => COMPONENT_TAGS.has(tag);

function countDrawn(fiber: Fiber): number {
  return [...childrenOf(fiber)].reduce((sum, child) => sum + countDrawn(child), Number(isComponent(fiber)));
}

function countRedrawn(fiber: Fiber): number {
  const { alternate } = fiber;
  if (!alternate) return countDrawn(fiber);
  const own = Number(isComponent(fiber) && (fiber.flags & PERFORMED_WORK) !== 0);
  // Children that React has left alone are the same objects in both trees.
  if (alternate.child === fiber.child) return own;
  return [...childrenOf(fiber)].reduce((sum, child) => sum + countRedrawn(child), own);
}

/** The share of all mounted components that `update` draws again, over every pass that it causes. */
export async function shareRedrawnBy(update: () => Promise<unknown>): Promise<number> {
  let top = screen.root?.unstable_fiber as Fiber | null | undefined;
  while (top?.return) top = top.return;
  if (!top) throw new Error('Nothing has been drawn.');

  const root = top.stateNode;
  let current = root.current;
  let redrawn = 0;
  Object.defineProperty(root, 'current', {
    configurable: true,
    get: () => current,
    set(next: Fiber) {
      current = next;
      redrawn += countRedrawn(next);
    },
  });
  await update();
  Object.defineProperty(root, 'current', { value: current, writable: true });
  return redrawn / countDrawn(current);
}

/** Runs in the page: finds controls beneath the phone's clock or home indicator that no scrolling brings out. */
export function findInSystemStrips({ bottom, top }: { bottom: number; top: number }): string[] {
  const SLACK = 2;
  const found: string[] = [];
  if (__observer.topLayer() instanceof HTMLDialogElement) return found;

  /** How far the content around a control can still move up, or down. */
  function scrollLeft(control: HTMLElement, isUp: boolean): number {
    let distance = 0;
    for (let node = control.parentElement; node; node = node.parentElement) {
      if (!/auto|scroll/.test(getComputedStyle(node).overflowY)) continue;
      distance += isUp ? node.scrollHeight - node.clientHeight - node.scrollTop : node.scrollTop;
    }
    return distance;
  }

  for (const [node, { name, role }] of __observer.controls()) {
    const box = node.getBoundingClientRect();
    const isOnScreen = box.bottom > 0 && box.top < innerHeight;
    const [intoTop, intoBottom] = [top - box.top, box.bottom - (innerHeight - bottom)];
    const isStuck =
      (intoTop > SLACK && scrollLeft(node, false) < intoTop) ||
      (intoBottom > SLACK && scrollLeft(node, true) < intoBottom);
    if (isOnScreen && isStuck) found.push(`${role} "${name}": lies in a strip that belongs to the phone's system`);
  }
  return found;
}

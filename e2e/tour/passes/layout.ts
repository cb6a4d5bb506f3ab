/** Runs in the page: finds what sticks out sideways, and text that is broken, cut off or printed over other text. */
export function findUnreadable(): string[] {
  const SLACK = 2;
  // Addresses, file names and long numbers have no better place to break, and Chinese breaks anywhere.
  const UNBREAKABLE = /[@_]|\w\.[a-z]{2,}|^(?=.*\d)\w{12,}|\p{Script=Han}/iu;
  // The top dialog if one is open, else the body, so text covered by a dialog is not examined.
  const layer = __observer.topLayer();
  const found = new Set<string>();

  const quote = (node: HTMLElement) => {
    const text = (node.innerText || node.ariaLabel || '').replace(/\s+/g, ' ').slice(0, 50);
    return `"${text}" in ${node.closest<HTMLElement>('[data-testid]')?.dataset.testid ?? 'the screen'}`;
  };
  const ancestry = (node: HTMLElement | null): HTMLElement[] => (node ? [node, ...ancestry(node.parentElement)] : []);
  const scrolls = (overflow: string) => /auto|scroll/.test(overflow);
  const hides = (overflow: string) => /hidden|clip/.test(overflow);
  const isInSlidingRow = (node: HTMLElement) =>
    ancestry(node.parentElement).some((parent) => {
      const { overflowX, overflowY } = getComputedStyle(parent);
      return scrolls(overflowX) && overflowY === 'hidden';
    });

  // Gives one box for each line that the range runs over, so a word wrapped in its middle yields
  // several. Boxes of a pixel or less in width are dropped.
  function boxesOf(text: Node, start = 0, end = text.textContent?.length ?? 0): DOMRect[] {
    const range = new Range();
    range.setStart(text, start);
    range.setEnd(text, end);
    return [...range.getClientRects()].filter(({ width }) => width > 1);
  }

  /** A preview is one of several texts in a row that opens the whole. */
  function isPreview(node: HTMLElement): boolean {
    const row = node.closest('button, [role="button"], [role="link"]');
    return (row?.querySelectorAll('[dir="auto"]').length ?? 0) > 1;
  }

  /** The box that hides some of this word although no scrolling would show it. */
  function clipperOf(node: HTMLElement, word: DOMRect): HTMLElement | undefined {
    // Walks outwards from the text. Once a box scrolls along an axis, boxes further out no longer
    // count as cutting on that axis, since scrolling can bring the word into view.
    let [checksX, checksY] = [true, true];
    return ancestry(node).find((parent) => {
      const { overflowX, overflowY, position } = getComputedStyle(parent);
      if (scrolls(overflowX)) checksX = false;
      if (scrolls(overflowY)) checksY = false;
      const box = parent.getBoundingClientRect();
      const lostX = Math.max(box.left - word.left, word.right - box.right);
      const lostY = Math.max(box.top - word.top, word.bottom - box.bottom);
      // Sideways a loss of more than 2 pixels counts. Upright, a word 20 pixels high may lose 5,
      // since its box is taller than its letters.
      const isCut =
        (checksX && hides(overflowX) && lostX > SLACK) || (checksY && hides(overflowY) && lostY > word.height / 4);
      // Comes after the test of this box, which can still cut its own content, while boxes around
      // a fixed one do not normally clip it.
      if (position === 'fixed') checksX = checksY = false;
      return isCut;
    });
  }

  for (const node of layer.querySelectorAll<HTMLElement>(
    '[dir="auto"], button, input, [role="button"], [role="link"]',
  )) {
    const { left, right, width } = node.getBoundingClientRect();
    // Only what straddles an edge counts. On a screen 400 wide, a button from 350 to 410 is
    // reported, but one that starts at 400 lies wholly outside and is not.
    const isCut = width > 0 && ((left < -1 && right > 0) || (right > innerWidth + 1 && left < innerWidth));
    if (isCut && !node.closest('[aria-hidden="true"], [inert]') && !isInSlidingRow(node)) {
      found.add(`sticks out sideways: ${quote(node)}`);
    }
  }
  if (document.documentElement.scrollWidth > innerWidth) found.add('the page scrolls sideways');

  const words: { node: HTMLElement; box: DOMRect; plane?: HTMLElement }[] = [];
  const texts = document.createTreeWalker(layer, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    const node: HTMLElement | null | undefined = text.parentElement?.closest('[dir="auto"]');
    if (!node?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    // Folded away, or there only for a screen reader.
    const isFolded = (parent: HTMLElement) =>
      parent.offsetHeight <= 1 && getComputedStyle(parent).overflowY === 'hidden';
    if (ancestry(node).some((parent) => parent !== document.body && isFolded(parent))) continue;
    // What scrolls may pass under what does not.
    const plane = ancestry(node.parentElement).find((parent) => {
      const { overflowX, overflowY, position } = getComputedStyle(parent);
      return scrolls(overflowX + overflowY) || position === 'sticky';
    });

    // Spaces, soft hyphens, zero-width spaces, slashes and dashes separate words, so a line that
    // ends at one of them is not taken for a broken word.
    for (const { 0: word, index } of (text.textContent ?? '').matchAll(/[^\s\u00ad\u200b/–—-]+/g)) {
      const boxes = boxesOf(text, index, index + word.length);
      const [box] = boxes;
      if (!box) continue;
      const clipper = boxes.map((part): HTMLElement | undefined => clipperOf(node, part)).find(Boolean);
      if (clipper) {
        // A preview may be shortened by its own box, but not by one further out.
        if (clipper !== node || !isPreview(node)) found.add(`cut off: ${quote(node)}`);
      } else if (boxes.some(({ top }) => top - box.top > box.height / 2)) {
        // With a height of 20, parts whose tops are at 100 and 120 lie on two lines, as 20 is more
        // than 10.
        if (!UNBREAKABLE.test(word)) found.add(`breaks the word "${word}": ${quote(node)}`);
      } else {
        // Only words that are neither cut nor broken get here, so the first box is enough to
        // compare.
        words.push({ node, box, plane });
      }
    }
  }

  for (const [index, one] of words.entries()) {
    for (const other of words.slice(index + 1)) {
      // Words of one text are never compared with each other, nor are words from different
      // scrolling or sticky boxes.
      if (one.node === other.node || one.plane !== other.plane) continue;
      const width = Math.min(one.box.right, other.box.right) - Math.max(one.box.left, other.box.left);
      const height = Math.min(one.box.bottom, other.box.bottom) - Math.max(one.box.top, other.box.top);
      // Boxes of neighbouring lines may touch a little: with heights of 20 and 12, they must share
      // more than 4 pixels upright and more than 2 sideways.
      if (width > SLACK && height > Math.min(one.box.height, other.box.height) / 3) {
        found.add(`overlap: ${quote(one.node)} and ${quote(other.node)}`);
      }
    }
  }
  return [...found];
}

import type { NavigationContainerRef, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';

import type { RecordedCall } from '@platform/recorder';

export interface Control {
  /** Finds it again, also after the walk has been replayed. */
  key: string;
  name: string;
  role: string;
  testId: string;
  /** The same for rows that are built alike. */
  build: string;
  isOn: boolean;
  isToggle: boolean;
}

export interface Route {
  name: string;
  /** Every route that its navigator has. */
  siblings: string[];
}

/** What the app shows at one moment. Texts and controls are those of the top dialog, if one is open. */
export interface View {
  /** By which the page remembers the navigation state and the scroll positions. */
  id: number;
  /** The focused route of each navigator, outermost first. */
  routes: Route[];
  routeKey: string;
  dialogs: { id: string; label: string }[];
  lines: string[];
  controls: Control[];
  /** What is typed in any field, also in a covered one. */
  typed: string[];
  /** Changes with anything that a member could notice, and with every call to another app. */
  fingerprint: string;
  /** Its place among the fields, or -1. */
  focusedField: number;
  isBlank: boolean;
  isSignedIn: boolean;
}

/** The last thing that the member did, and what they saw as they did it. */
export interface Action {
  kind: 'click' | 'input' | 'keydown';
  key: string;
  name: string;
  view: View;
}

interface Observer {
  controls: () => Map<HTMLElement, Control>;
  look: () => View;
  topLayer: () => HTMLElement;
  /** What live regions have said. */
  spoken: string[];
  find: (key: string) => HTMLElement | undefined;
  /** Finds it, and brings it out from behind the bars. */
  show: (key: string) => HTMLElement | undefined;
  /** The control that a finger would hit there. */
  at: (x: number, y: number) => Control | undefined;
  lastAction?: Action;
  /** What was pressed last on each screen, by the key of its route and by its name, and then in the window it opened. */
  lastPresses: Partial<Record<string, string[]>>;
  closeDialog: () => void;
  navigateTo: (viewId: number) => void;
  scrollTo: (viewId: number) => void;
}

declare global {
  var __observer: Observer;
  var __navigation: NavigationContainerRef<ParamListBase> | undefined;
  /** The path of a screen, if it has one. */
  var __getAppUrl: ((screenName: string) => string | undefined) | undefined;
  var __vendorCalls: RecordedCall[] | undefined;
}

/** Runs in the page, before the app, and so can use nothing from outside itself. */
export function installObserver(): void {
  if (window !== top || location.protocol !== 'http:') return;
  const ROLES = ['button', 'link', 'tab', 'menuitem', 'radio', 'checkbox', 'switch', 'option', 'combobox'];
  const CONTROLS = `button, a[href], input, textarea, ${ROLES.map((role) => `[role="${role}"]`).join()}`;
  const OUT_OF_USE = '[aria-hidden="true"], [inert], [aria-disabled="true"], :disabled, [readonly]';
  const LIVE = '[aria-live="polite"], [aria-live="assertive"], [role="alert"], [role="status"]';
  const OTHER_APPS = /^(links|files|share|wallet|rewards|surveys|feedback)$/;
  const HEADER_HEIGHT = 56;

  const all = (selector: string, root: ParentNode = document) => [...root.querySelectorAll<HTMLElement>(selector)];
  const isShown = (node: Element) => node.checkVisibility() && node.getBoundingClientRect().height > 1;
  // Without icons, which are drawn only once their font has loaded.
  const nameOf = (node: HTMLElement) =>
    (node.ariaLabel ?? node.innerText)
      .replace(/[\s\p{Co}]+/gu, ' ')
      .trim()
      .slice(0, 60);
  const dialogs = () => [...all('[aria-modal="true"]:not(dialog)'), ...all('dialog[open]')];
  const topLayer = () => dialogs().at(-1) ?? document.body;
  const rootState = () => (globalThis.__navigation?.isReady() ? __navigation?.getRootState() : undefined);

  const marks: { state?: NavigationState; scrolls: Map<Element, [number, number]> }[] = [];
  const scrollers = new Set<Element>();
  addEventListener('scroll', ({ target }) => target instanceof Element && scrollers.add(target), true);

  const spoken: string[] = [];
  new MutationObserver((changes) => {
    for (const { addedNodes, target } of changes) {
      const around = target instanceof Element ? target : target.parentElement;
      const added = [...addedNodes].filter((node) => node instanceof Element);
      const regions = [around?.closest(LIVE), ...added.flatMap((node) => [node, ...all(LIVE, node)])];
      for (const region of regions) if (region?.matches(LIVE) && region.textContent) spoken.push(region.textContent);
    }
  }).observe(document, { characterData: true, childList: true, subtree: true });

  const calls = new Set<unknown>();
  const { writeText } = Clipboard.prototype;
  Clipboard.prototype.writeText = function (text) {
    calls.add({ text });
    return writeText.call(this, text);
  };

  function controls(): Map<HTMLElement, Control> {
    const counts = new Map<string, number>();
    const nodes = all(CONTROLS, topLayer()).filter((node) => isShown(node) && !node.closest(OUT_OF_USE));
    return new Map(
      nodes.map((node) => {
        const [name, role, testId] = [nameOf(node), node.role ?? node.localName, node.dataset.testid ?? ''];
        const label = `${role}|${testId}|${name}`;
        counts.set(label, (counts.get(label) ?? 0) + 1);
        const isChoice = /radio|checkbox|option/.test(role);
        const build = [role, isChoice ? '' : testId.replace(/\d+/g, ''), node.className, node.parentElement?.className];
        const states = [node.ariaChecked, node.ariaSelected, node.ariaExpanded, node.ariaPressed];
        const isToggle = !/radio|tab|option|combobox/.test(role) && states.some((state) => state !== null);
        const key = `${label}|${counts.get(label)}`;
        return [node, { key, name, role, testId, build: build.join(), isOn: states.includes('true'), isToggle }];
      }),
    );
  }

  const find = (key: string) => [...controls()].find(([, control]) => control.key === key)?.[0];

  function show(key: string): HTMLElement | undefined {
    const node = find(key);
    const { x = 0, y = 0, width = 0, height = 0 } = node?.getBoundingClientRect() ?? {};
    const corners = [
      document.elementFromPoint(x + width / 2, y + 2),
      document.elementFromPoint(x + width / 2, y + height - 2),
    ];
    if (!corners.every((corner) => node?.contains(corner))) node?.scrollIntoView({ block: 'center', inline: 'center' });
    return node;
  }

  function focusedRoutes(state?: NavigationState | PartialState<NavigationState>): (Route & { key?: string })[] {
    const route = state?.routes[state.index ?? state.routes.length - 1];
    if (!route) return [];
    return [{ key: route.key, name: route.name, siblings: state?.routeNames ?? [] }, ...focusedRoutes(route.state)];
  }

  function describeDialog(dialog: HTMLElement) {
    const label = nameOf(dialog);
    if (dialog.localName === 'dialog') return { id: 'system', label };
    const testId = all('[data-testid]:not([data-testid="drawerClosebutton"])', dialog)[0]?.dataset.testid;
    if (dialog.querySelector('[data-testid="select.done"]')) return { id: 'select', label };
    const isOnlyText = !testId && all(CONTROLS, dialog).length <= 1;
    return { id: isOnlyText ? 'explanation' : (testId ?? label).replace(/\d+/g, ''), label };
  }

  function look(): View {
    const state = rootState();
    const routes = focusedRoutes(state);
    const scrolls = new Map(
      [...scrollers].map((node): [Element, [number, number]] => [node, [node.scrollLeft, node.scrollTop]]),
    );
    const typed = [...document.querySelectorAll<HTMLInputElement>('input:not([type="checkbox"]), textarea')]
      .map(({ value }) => value)
      .filter(Boolean);
    for (const call of globalThis.__vendorCalls ?? []) if (OTHER_APPS.test(call.vendor)) calls.add(call);

    let hash = 0;
    const markup = topLayer().outerHTML.replace(/ (tabindex|data-focusvisible\S*)="[^"]*"/g, '');
    for (let index = 0; index < markup.length; index++) hash = (hash * 31 + markup.charCodeAt(index)) | 0;
    const field = all('input, textarea').findIndex((node) => node === document.activeElement);
    const offsets = [...scrolls.values()].flat().filter(Boolean);
    const hasContent = all('[dir="auto"], input, iframe, video', topLayer()).some(
      (node) =>
        isShown(node) && node.getBoundingClientRect().bottom > HEADER_HEIGHT + 16 && !node.closest('[role="tablist"]'),
    );

    // Without what is only announced, which goes away by itself.
    const drawn = dialogs().length > 0 ? [topLayer()] : all('body > :not([aria-live])');
    // An icon is a letter of a font of its own, which may arrive later.
    const isIcon = (line: string) => /^\p{Co}+$/u.test(line);
    const lines = drawn.flatMap((node) => (node.checkVisibility() ? node.innerText.split('\n') : []));

    return {
      id: marks.push({ state, scrolls }) - 1,
      routes: routes.map(({ name, siblings }) => ({ name, siblings })),
      routeKey: routes.at(-1)?.key ?? '',
      dialogs: dialogs().map(describeDialog),
      lines: lines.filter((line) => line !== '' && !isIcon(line)),
      controls: [...controls().values()],
      typed,
      fingerprint: JSON.stringify([routes.at(-1)?.key, hash, offsets, typed, calls.size]),
      focusedField: field,
      isBlank: !hasContent && dialogs().length === 0,
      isSignedIn: state?.type === 'tab',
    };
  }

  for (const kind of ['click', 'input', 'keydown'] as const) {
    const remember = (event: Event) => {
      const isOtherKey = event instanceof KeyboardEvent && event.key !== 'Enter';
      const node = event.target instanceof Element && event.target.closest<HTMLElement>(CONTROLS);
      const control = node && event.isTrusted && !isOtherKey && controls().get(node);
      if (!control) return;
      const view = look();
      __observer.lastAction = { kind, key: control.key, name: control.name, view };
      if (kind !== 'click') return;
      const { lastPresses } = __observer;
      for (const id of [view.routeKey, view.routes.at(-1)?.name ?? ''])
        lastPresses[id] = [...(view.dialogs.length > 0 ? (lastPresses[id] ?? []) : []), control.key];
    };
    addEventListener(kind, remember, true);
  }

  globalThis.__observer = {
    controls,
    look,
    lastPresses: {},
    spoken,
    topLayer,
    at(x, y) {
      const node = document.elementFromPoint(x, y)?.closest<HTMLElement>(CONTROLS);
      return node ? controls().get(node) : undefined;
    },
    find,
    show,
    closeDialog() {
      const dialog = topLayer();
      if (dialog instanceof HTMLDialogElement) dialog.close();
      else dispatchEvent(new PopStateEvent('popstate'));
    },
    navigateTo(viewId) {
      const state = marks[viewId]?.state;
      // A login or a logout builds the navigators anew.
      if (state && state.key === rootState()?.key) __navigation?.resetRoot(state);
    },
    scrollTo(viewId) {
      for (const node of scrollers) node.scrollTo(...(marks[viewId]?.scrolls.get(node) ?? [0, 0]));
    },
  };
}

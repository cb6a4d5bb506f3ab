import { AccessibilityInfo, Alert, BackHandler, Dimensions, InteractionManager } from 'react-native';

import { accessibility } from '../accessibility';
import { showAlert } from '../alert';
import { focusElement } from '../browser/focusElement';
import { labelDatesAsHermes } from '../browser/hermesDates';
import { simulatedDevice } from '../browser/simulatedDevice';
import { afterFirstPaint } from '../firstPaint';
import { links } from '../links';
import { simulatedPush } from '../push/simulatedPush';
import { recordedCalls } from '../recorder';
import { settings } from '../settings';
import { attributionLinks } from '../vendors';

declare module 'react-native' {
  /** Only react-native-web still has it. */
  export const InteractionManager: object;
}

/** There a long list waits for each next part until nothing moves and the browser is idle, which may take for ever. */
function growListsAtOnce() {
  Object.assign(InteractionManager, {
    runAfterInteractions(task: () => void) {
      const timer = setTimeout(task);
      return { cancel: () => clearTimeout(timer) };
    },
  });
}

function playBackButton() {
  const listeners: (() => unknown)[] = [];
  Object.assign(BackHandler, {
    addEventListener(_event: string, listener: () => unknown) {
      listeners.unshift(listener);
      return {
        remove() {
          if (listeners.includes(listener)) listeners.splice(listeners.indexOf(listener), 1);
        },
      };
    },
  });

  // One spare history entry, put back after every press, keeps the page from being left.
  afterFirstPaint(() => history.pushState(null, ''));
  window.addEventListener('popstate', () => {
    history.pushState(null, '');
    [...listeners].some((listener) => listener());
  });
}

function playTextSize() {
  const { fontScale } = simulatedDevice();
  if (fontScale === 1) return;
  const measure = Dimensions.get.bind(Dimensions);
  Dimensions.get = (dimension) => Object.assign(measure(dimension), { fontScale });
}

// A browser presses these keys for its own controls, and react-native-web for buttons only.
const UNPRESSED: Record<string, string> = {
  Enter: '[role="link"]:not(a)',
  ' ': ['checkbox', 'radio', 'switch', 'tab'].map((role) => `[role="${role}"]:not(button, input)`).join(),
};

function pressByKeyboard() {
  const handlePress = (event: KeyboardEvent) => {
    const { key, repeat, target } = event;
    const selector = UNPRESSED[key];
    if (!selector || repeat || !(target instanceof HTMLElement) || !target.matches(selector)) return;
    event.preventDefault();
    target.click();
  };
  window.addEventListener('keydown', handlePress, true);
}

/** A button that is out of use for a moment loses the focus in a browser, though not on a phone. `aria-disabled` says enough. */
function keepFocusOnBusyButton() {
  window.addEventListener('focusout', ({ target }) => {
    if (!(target instanceof HTMLButtonElement && target.disabled)) return;
    queueMicrotask(() => {
      target.disabled = false;
      target.focus({ preventScroll: true });
    });
  });
}

/** What is removed takes the focus along in a browser. On a phone a screen reader goes on where it stood. */
function keepFocusInPlace() {
  let focused: Element | undefined;
  window.addEventListener('focusin', ({ target }) => {
    if (target instanceof Element) focused = target;
  });
  new MutationObserver((changes) => {
    if (!focused || focused.isConnected || document.activeElement !== document.body) return;
    const gone = focused;
    focused = undefined;
    const place = changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(gone)))?.target;
    if (place instanceof HTMLElement && place !== document.body) focusElement(place);
  }).observe(document, { childList: true, subtree: true });
}

/** Lets a journey, or someone in the console, play what reaches a phone from outside. */
function exposeControls() {
  Object.assign(globalThis, {
    __vendorCalls: recordedCalls,
    __device: {
      openLink: links.announce,
      sendPush: simulatedPush.emit,
      sendAttributionLink: (link: string) => attributionLinks.emit({ data: { deep_link_value: link } }),
      setAppState(state: 'active' | 'background') {
        const value = state === 'active' ? 'visible' : 'hidden';
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      },
    },
  });
}

export function preparePlatform(): void {
  // Libraries call these directly, and react-native-web leaves them empty or wrong.
  Object.assign(Alert, { alert: showAlert });
  Object.assign(AccessibilityInfo, {
    isScreenReaderEnabled: accessibility.isScreenReaderEnabled,
    announceForAccessibility: accessibility.announce,
    sendAccessibilityEvent: accessibility.focus,
  });
  growListsAtOnce();
  playBackButton();
  playTextSize();
  if (simulatedDevice().os === 'ios') labelDatesAsHermes();
  pressByKeyboard();
  keepFocusOnBusyButton();
  keepFocusInPlace();
  if (settings.sandboxUrl) exposeControls();
}

/*
 * Answers for React Native's own modules with the fixed facts of one phone, and runs its
 * animations, idle callbacks and React's scheduled work as tasks on the shared clock. Nothing here
 * waits in real time: a task runs when `Clock.pass` reaches it. Modules are built with
 * `answering`, so methods not listed resolve to null.
 */
import type { Clock } from '../clock';
import type { Permissions } from '../permissions';
import type { System } from '../system';
import { answering, withConstants } from './answers';

const SCREEN = { fontScale: 1, height: 844, scale: 3, width: 390 };
/**
 * The same screen in physical pixels: 390 by 844 times the scale of 3 is 1170 by 2532. The two
 * must be changed together.
 */
const PIXELS = { densityDpi: 480, fontScale: 1, height: 2532, scale: 3, width: 1170 };

/**
 * Every idle callback sees 50 ms left, so work that checks the remaining time isn't cut short.
 */
const IDLE = { didTimeout: false, timeRemaining: () => 50 };

function animatedModule(clock: Clock) {
  // The member set to undefined below is there on purpose: `answering` returns it as it is, where
  // a missing name would look like a working function.
  return answering({
    // `frames` is what a timed animation passes through; a spring and a decay have none.
    startAnimatingNode: (
      _id: number,
      _node: number,
      { frames = [], iterations = 1 }: { frames?: number[]; iterations?: number },
      onEnd: (result: object) => void,
    ) => {
      // An animation jumps to its last frame when its time is over: 30 frames end after 480 ms.
      // Without frames it ends at the clock's minimum of 1 ms with the value 1. An endless loop
      // has a negative count and gets no end.
      if (iterations > 0) clock.add(() => onEnd({ finished: true, value: frames.at(-1) ?? 1 }), frames.length * 16);
    },
    queueAndExecuteBatchedOperations: undefined,
  });
}

/** The modules of React Native itself that answer with more than nothing. */
export function reactNativeModules(
  { announce, device, os }: System,
  clock: Clock,
  permissions: Permissions,
): Record<string, unknown> {
  // Calls back before returning, and so tells the app that a screen reader is on.
  const answerYes = (callback: (isOn: boolean) => void) => callback(true);
  return {
    AccessibilityInfo: answering({ announceForAccessibility: announce, isTouchExplorationEnabled: answerYes }),
    AccessibilityManager: answering({
      announceForAccessibilityWithOptions: announce,
      getCurrentVoiceOverState: answerYes,
    }),
    AppState: withConstants({ initialAppState: 'active' }),
    DeviceInfo: withConstants({
      Dimensions: { screen: SCREEN, screenPhysicalPixels: PIXELS, window: SCREEN, windowPhysicalPixels: PIXELS },
    }),
    I18nManager: withConstants({ doLeftAndRightSwapInRTL: true, isRTL: false, localeIdentifier: 'en_US' }),
    // Android answers with names, iOS with a pair.
    ImageLoader: answering({
      getSize: async () => (os === 'ios' ? [856, 540] : { height: 540, width: 856 }),
    }),
    IntentAndroid: answering({ getInitialURL: async () => device.launchUrl }),
    NativeAnimatedModule: animatedModule(clock),
    NativeAnimatedTurboModule: animatedModule(clock),
    NativeIdleCallbacksCxx: {
      cancelIdleCallback: () => undefined,
      requestIdleCallback: (callback: (deadline: object) => void) => clock.add(() => callback(IDLE)),
    },
    NativeMicrotasksCxx: { queueMicrotask: (callback: () => void) => void Promise.resolve().then(callback) },
    NativePerformanceCxx: answering({ now: () => clock.now }),
    PermissionsAndroid: answering({
      // Checks 'files' whatever permission is named, while a request goes by the name.
      checkPermission: async () => permissions.check('files').granted,
      requestPermission: async (name: string) => (permissions.requestByName(name) ? 'granted' : 'denied'),
    }),
    PlatformConstants: withConstants({
      Brand: 'phone',
      Manufacturer: 'phone',
      Model: 'phone',
      Release: '15',
      Version: device.androidVersion,
      interfaceIdiom: 'phone',
      isTesting: false,
      osVersion: '18.5',
      reactNativeVersion: { major: 0, minor: 88, patch: 2, prerelease: null },
      systemName: 'iOS',
      uiMode: 'normal',
    }),
    RNCNetInfo: answering({
      getCurrentState: async () => ({ details: {}, isConnected: true, isInternetReachable: true, type: 'wifi' }),
    }),
    SourceCode: withConstants({ scriptURL: 'file:///main' }),
    StatusBarManager: withConstants({ DEFAULT_BACKGROUND_COLOR: 0, HEIGHT: 24 }),
  };
}

/** Runs React's work, which it hands over in pieces. */
export function installScheduler(clock: Clock): void {
  interface Piece {
    /**
     * Null once the piece is finished or cancelled.
     */
    run: ((didTimeout: boolean) => unknown) | null;
  }
  Object.assign(globalThis, {
    nativeRuntimeScheduler: {
      unstable_IdlePriority: 5,
      unstable_ImmediatePriority: 1,
      unstable_LowPriority: 4,
      unstable_NormalPriority: 3,
      unstable_UserBlockingPriority: 2,
      // The task stays on the clock, but finds nothing to run when its turn comes.
      unstable_cancelCallback: (piece: Piece) => void (piece.run = null),
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: () => clock.now,
      unstable_requestPaint: () => undefined,
      // Priorities are ignored: each piece is due 1 ms after it is handed over, so pieces run in
      // the order they came.
      unstable_scheduleCallback(_priority: number, run: Piece['run']): Piece {
        const piece: Piece = { run };
        clock.add(() => {
          // A piece that returns a function isn't finished, and that function runs next within the
          // same task. Two such returns make three runs with no time passing between them.
          while (piece.run) {
            const next = piece.run(false);
            piece.run = typeof next === 'function' ? (next as Piece['run']) : null;
          }
        });
        return piece;
      },
      // React is never asked to pause, so it can finish its work in one run.
      unstable_shouldYield: () => false,
    },
  });
}

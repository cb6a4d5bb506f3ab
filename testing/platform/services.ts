/*
 * Builds in-memory versions of the platform's services and lists, by module path, a factory for
 * each module's exports. The services look at `fakeDevice` when they are called, so a test can
 * change the phone halfway through and the next call shows it. Change events come from
 * `deviceEvents`, which the test fires. Some modules get their web version through
 * `jest.requireActual` instead of a fake.
 */
import type { Accessibility } from '@platform/accessibility/types';
import type { ShowAlert } from '@platform/alert/types';
import type { AppStateService } from '@platform/appState/types';
import type { Biometrics } from '@platform/biometrics/types';
import type { CookieStore } from '@platform/cookies/types';
import type { Device } from '@platform/device/types';
import { healthDataTypes } from '@platform/healthStore/types';
import { KeychainCancelledError } from '@platform/keychain/KeychainCancelledError';
import type { Keychain, SecureItemStore } from '@platform/keychain/types';
import type { SystemLinks } from '@platform/links/types';
import type { Network } from '@platform/network/types';
import type { Permission, Permissions } from '@platform/permissions/types';
import type { OpenStore } from '@platform/storage/types';

import { deviceEvents, fakeDevice } from './device';
import { fileSystem } from './fileSystem';
import { nodeHttpFetch, toFormData } from './httpFetch';

const openStore: OpenStore = (name) => {
  // Looks the store up at each use, because a reset puts a new map into `fakeDevice.stores` and a
  // kept reference would go on writing to the old one. The first use of a name creates its store,
  // and stores opened under the same name share their values.
  const values = () => {
    const store = fakeDevice.stores.get(name) ?? new Map<string, string>();
    fakeDevice.stores.set(name, store);
    return store;
  };
  return {
    get: (key) => values().get(key),
    set: (key, value) => void values().set(key, value),
    remove: (key) => void values().delete(key),
    // A copy, so a caller can remove entries while going through the keys.
    keys: () => [...values().keys()],
  };
};

const keychain: Keychain = {
  async get({ service = 'default', biometricPrompt } = {}) {
    // Only a read that brings a prompt can be cancelled. With `passesBiometricCheck` false, a
    // plain `get()` still returns the entry, or `undefined` if there is none.
    if (biometricPrompt !== undefined && !fakeDevice.passesBiometricCheck) throw new KeychainCancelledError();
    return fakeDevice.keychain.get(service);
  },
  set: async (entry, { service = 'default' } = {}) => void fakeDevice.keychain.set(service, entry),
  remove: async ({ service = 'default' } = {}) => void fakeDevice.keychain.delete(service),
};

/**
 * Lies in `fakeDevice.stores` under this name, so a test can look into it there and a reset
 * empties it.
 */
const secureItems = openStore('secureItems');
const secureItemStore: SecureItemStore = {
  get: async (key) => secureItems.get(key),
  set: async (key, value) => secureItems.set(key, value),
  remove: async (key) => secureItems.remove(key),
};

const device: Device = {
  appVersion: '1.0.0',
  buildNumber: '1',
  bundleId: 'com.tavrin.health',
  osName: 'Android',
  osVersion: '15',
  osBuildId: 'TEST1',
  apiLevel: 35,
  manufacturer: 'Test',
  model: 'Test phone',
  isEmulator: false,
  getUniqueId: async () => 'test-device',
  isPinOrFingerprintSet: async () => true,
};

const cookies: CookieStore = {
  async set(_url, cookie) {
    // Keeps one cookie per name: a second one of the same name replaces the first and goes to the
    // end. The URL plays no part, so cookies of different sites share one list.
    fakeDevice.cookies = [...fakeDevice.cookies.filter(({ name }) => name !== cookie.name), cookie];
  },
  get: async () => Object.fromEntries(fakeDevice.cookies.map(({ name, value }) => [name, value])),
  async clearAll() {
    fakeDevice.cookies = [];
  },
};

/**
 * The settings links go through here as well, so opening the app's settings shows as
 * `app-settings:` in `openedUrls`.
 */
const open = async (url: string) => void fakeDevice.openedUrls.push(url);
const systemLinks: SystemLinks = {
  open,
  canOpen: async () => true,
  openAppSettings: () => open('app-settings:'),
  openBiometricSettings: () => open('biometric-settings:'),
  getInitialUrl: async () => fakeDevice.initialUrl,
  onUrl: deviceEvents.url.subscribe,
};

/**
 * Only records the alert. No button is pressed until the test takes one from `fakeDevice.alerts`
 * and does so.
 */
const showAlert: ShowAlert = (title, message, buttons) => void fakeDevice.alerts.push({ title, message, buttons });

const accessibility: Accessibility = {
  focus: () => {},
  announce: (message) => void fakeDevice.announcements.push(message),
  isScreenReaderEnabled: async () => fakeDevice.screenReader,
  // Never calls its listener; the inner function is the unsubscribe. A test has to set
  // `screenReader` before the code under test asks for it.
  onScreenReaderChange: () => () => {},
  isReduceMotionEnabled: async () => fakeDevice.reduceMotion,
  onReduceMotionChange: () => () => {},
};

const appState: AppStateService = { current: () => fakeDevice.activity, onChange: deviceEvents.activity.subscribe };

const network: Network = {
  // Setting `fakeDevice.network` changes this answer but tells no listener. For that, a test also
  // emits on `deviceEvents.network`.
  getState: async () => fakeDevice.network,
  onChange: deviceEvents.network.subscribe,
  isVPNConnected: async () => false,
};

const biometrics: Biometrics = {
  getSensorStatus: async () => fakeDevice.sensor,
  authenticate: async () => fakeDevice.passesBiometricCheck,
};

/**
 * Serves for both checking and requesting, so a request never changes the outcome: a permission in
 * `deniedPermissions` is `blocked` and any other is `granted` from the start.
 */
const statusOf = async (permission: Permission) =>
  fakeDevice.deniedPermissions.includes(permission) ? 'blocked' : 'granted';
const permissions: Permissions = { check: statusOf, request: statusOf };

/**
 * The value is made once, when the factory runs, so all calls of one mock resolve to the same
 * object or array. Code that changes the result would change it for the next call, too.
 */
const resolving = (value?: unknown) => jest.fn(async () => value);

/** What each platform module is replaced with, by its path. */
export const serviceFakes: Record<string, () => object> = {
  accessibility: () => ({ accessibility }),
  alert: () => ({ showAlert }),
  appState: () => ({ appState }),
  biometrics: () => ({ biometrics }),
  cookies: () => ({ cookies }),
  'crypto/randomBytes': () => jest.requireActual('@platform/crypto/randomBytes.web'),
  device: () => ({ device }),
  fonts: () => ({ loadFontFaces: () => Promise.resolve() }),
  'http/formData': () => ({ toFormData }),
  'http/httpFetch': () => ({ httpFetch: jest.fn(nodeHttpFetch) }),
  'keychain/keychain': () => ({ keychain, secureItemStore }),
  'links/systemLinks': () => ({ systemLinks }),
  network: () => ({ network }),
  pinning: () => jest.requireActual('@platform/pinning/index.web'),
  storage: () => ({ openStore }),
  backButton: () => ({ onBackPress: deviceEvents.back.subscribe }),
  clipboard: () => ({ copyToClipboard: resolving() }),
  'files/blobToBase64': () => ({
    // Gives the bare base64 text, without the prefix of a data URL.
    blobToBase64: async (blob: Blob) => Buffer.from(await blob.arrayBuffer()).toString('base64'),
  }),
  'files/fileSystem': () => ({ fileSystem }),
  healthStore: () => ({
    ...jest.requireActual('@platform/healthStore/types'),
    healthStore: {
      isAvailable: resolving(true),
      openSettings: resolving(),
      // Empty until `requestAccess` has run or a test has filled `healthAccess`.
      getAccess: async () => fakeDevice.healthAccess,
      async requestAccess() {
        // Health types are refused through `deniedPermissions`, too. Denying one type still grants
        // the others, and the result is stored so that `getAccess` agrees with it afterwards.
        fakeDevice.healthAccess = healthDataTypes.filter((type) => !fakeDevice.deniedPermissions.includes(type));
        return fakeDevice.healthAccess;
      },
    },
  }),
  // Opens no socket; the port is just a number to build an address from.
  loopback: () => ({ listenOnLoopback: async () => ({ close: () => undefined, port: 50_000 }) }),
  images: () => ({
    images: { getSize: resolving({ width: 1000, height: 1000 }), crop: resolving('file:///cache/cropped.jpg') },
  }),
  permissions: () => ({ permissions }),
  pickers: () => ({ pickers: { pickDocuments: resolving([]), pickPhotos: resolving([]), takePhoto: resolving([]) } }),
  position: () => ({ getCurrentPosition: resolving({ latitude: 39.77, longitude: -86.16 }) }),
  print: () => ({ printPage: resolving() }),
  push: () => jest.requireActual('@platform/push/index.web'),
  screenSecurity: () => jest.requireActual('@platform/screenSecurity/index.web'),
  share: () => ({ shareText: resolving(true) }),
  splash: () => ({ splash: { hold: jest.fn(), hide: jest.fn() } }),
  textRecognition: () => ({ recognizeText: resolving([]) }),
  'system/os': () => ({
    // Getters, so that a change of `fakeDevice.os` or `webPage` shows at the next read. Plain
    // values would stay as they were when the factory ran.
    get os() {
      return fakeDevice.os;
    },
    get isWebPage() {
      return fakeDevice.webPage;
    },
  }),
};

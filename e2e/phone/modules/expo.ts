/*
 * Builds the global `expo` object, whose `modules` proxy hands out a native module for nearly any
 * name asked. Modules with behaviour of their own are listed up front, and others are made on
 * first request by `moduleOf`. Pickers and sheets go through `windows`, and the camera, location
 * and notifications through `permissions`, so both are shared with the rest of the phone.
 */
import { createHash, randomFillSync, randomUUID } from 'node:crypto';

import type { Permissions } from '../permissions';
import type { System } from '../system';
import type { Windows } from '../windows';
import { PHOTO_PATH } from './files';

/**
 * Listeners are accepted but never called. `addListener` still returns an object with `remove`,
 * because callers clean up through it.
 */
class Emitter {
  addListener = () => ({ remove: () => undefined });
  emit = () => undefined;
  listenerCount = () => 0;
  removeAllListeners = () => undefined;
  removeListener = () => undefined;
}
class SharedObject extends Emitter {
  release = () => undefined;
}
class VideoPlayer extends SharedObject {
  pause = () => undefined;
  play = () => undefined;
}

/**
 * The camera view and the image manipulator both answer with this one object.
 */
const PHOTO = { height: 1080, uri: 'file:///CacheDir/Camera/photo.jpg', width: 1920 };
/**
 * These names read as undefined, where any other string gets a module.
 */
const ABSENT = new Set(['EXDevLauncher', 'ExpoGo', 'ExpoUpdates']);

type Members = Record<string, unknown>;

/**
 * `crop` returns the same object so that calls can be chained. The saved result is `PHOTO`
 * whatever the crop was.
 */
const manipulation = {
  crop: () => manipulation,
  renderAsync: async () => ({ saveAsync: async () => PHOTO }),
};

/**
 * The values live in this closure, as long as the process does. Note that the setter takes the
 * value before the key.
 */
function secureStore(): Members {
  const values = new Map<string, string>();
  return {
    deleteValueWithKeyAsync: async (key: string) => void values.delete(key),
    getValueWithKeyAsync: async (key: string) => values.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void values.set(key, value),
  };
}

/** Its classes are empty, and its functions answer with nothing, asynchronously if their name says so. */
const moduleOf = (own: Members = {}): unknown =>
  new Proxy(class {}, {
    get: (_, name) => {
      if (name === 'prototype') return {};
      // Without the exception for `then`, a promise resolving to a module would take it for
      // another promise and wait on it.
      if (typeof name !== 'string' || name === 'then') return undefined;
      // Own members come before the naming patterns, otherwise `VideoPlayer` would match the next
      // line and lose its `play` and `pause`.
      if (name in own) return own[name];
      // A new class is made at each read, so two reads of one name are not the same class.
      if (/^[A-Z][a-z]/.test(name)) return class extends SharedObject {};
      if (name === 'addListener') return () => ({ remove: () => undefined });
      // For example, an unlisted `loadAsync` resolves to null, while `load` returns undefined at
      // once.
      return name.endsWith('Async') ? async () => null : () => undefined;
    },
  });

export function installExpo({ device, os }: System, windows: Windows, permissions: Permissions): void {
  const pickNothing = () => windows.show('a picker', { assets: null, canceled: true });
  const pickPhoto = () => {
    if (!device.photo) return pickNothing();
    const { copy, original } = device.photo;
    // iOS reports the size of the copy, Android that of the original. With a copy of 200 bytes and
    // an original of 900, Android says 900 although the file at `PHOTO_PATH` holds 200.
    const fileSize = os === 'ios' ? copy : original;
    const photo = {
      fileName: 'bill.jpg',
      fileSize,
      height: 1,
      mimeType: 'image/jpeg',
      uri: `file://${PHOTO_PATH}`,
      width: 1,
    };
    return windows.show('a picker', { assets: [photo], canceled: false });
  };
  // Builds the method names from `name`: 'Camera' gives `getCameraPermissionsAsync`, and the empty
  // name used for notifications gives `getPermissionsAsync`.
  const asking = (name: string, permission: Parameters<Permissions['use']>[0]): Members => ({
    [`get${name}PermissionsAsync`]: async () => permissions.check(permission),
    [`request${name}PermissionsAsync`]: async () => permissions.request(permission),
  });
  const modules = new Map<string, unknown>([
    [
      'ExponentConstants',
      {
        executionEnvironment: 'bare',
        manifest: JSON.stringify({ extra: {}, name: 'app', slug: 'app', version: '1.0.0' }),
        statusBarHeight: 24,
        systemFonts: [],
      },
    ],
    [
      'ExpoApplication',
      moduleOf({ applicationId: 'app', getAndroidId: () => 'phone', nativeApplicationVersion: '1.0.0' }),
    ],
    [
      'ExpoCrypto',
      moduleOf({
        // The algorithm asked for is ignored: the digest is SHA-256 in hex.
        digestStringAsync: async (_algorithm: string, text: string) => createHash('sha256').update(text).digest('hex'),
        getRandomValues: randomFillSync,
        randomUUID,
      }),
    ],
    [
      'ExpoDevice',
      moduleOf({ isDevice: true, osVersion: os === 'ios' ? '18.5' : '15', platformApiLevel: device.androidVersion }),
    ],
    ['ExpoDocumentPicker', moduleOf({ getDocumentAsync: pickNothing })],
    [
      'ExpoCamera',
      moduleOf({ ...asking('Camera', 'camera'), ViewPrototypes: { ExpoCamera: { takePicture: async () => PHOTO } } }),
    ],
    [
      'ExponentImagePicker',
      moduleOf({
        // Not an async function, so anything `use` throws reaches the caller directly and no
        // picker opens. In `getCurrentPositionAsync` the same throw becomes a rejection.
        launchCameraAsync() {
          permissions.use('camera');
          return pickNothing();
        },
        launchImageLibraryAsync: pickPhoto,
      }),
    ],
    ['ExpoPrint', moduleOf({ print: () => windows.show('the print sheet', null) })],
    ['ExpoSharing', moduleOf({ shareAsync: () => windows.show('the share sheet', null) })],
    ['ExpoImageManipulator', moduleOf({ manipulate: () => manipulation })],
    [
      'ExpoLocation',
      moduleOf({
        ...asking('Foreground', 'location'),
        async getCurrentPositionAsync() {
          permissions.use('location');
          return { coords: { latitude: 38.58, longitude: -121.49 } };
        },
      }),
    ],
    ['ExpoNotificationPermissionsModule', moduleOf(asking('', 'notifications'))],
    ['ExpoSecureStore', moduleOf(secureStore())],
    ['ExpoVideo', moduleOf({ VideoPlayer })],
  ]);
  // Keeps what it makes, so a name gives the same module on each request.
  const find = (name: string) => {
    if (!modules.has(name)) modules.set(name, moduleOf());
    return modules.get(name);
  };

  Object.assign(globalThis, {
    expo: {
      EventEmitter: Emitter,
      NativeModule: class extends Emitter {},
      SharedObject,
      SharedRef: class extends SharedObject {},
      getViewConfig: () => ({ directEventTypes: {}, validAttributes: {} }),
      modules: new Proxy(
        {},
        { get: (_, name) => (typeof name === 'string' && !ABSENT.has(name) ? find(name) : undefined) },
      ),
      uuidv4: randomUUID,
    },
  });
}

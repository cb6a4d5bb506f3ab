/*
 * Keeps the state of a pretend phone in one shared object, next to emitters for the events that a
 * test fires itself. The fakes of the platform read and write that object at each call, so both
 * sides meet there. A reset restores the state and the recorded calls, but leaves the subscribers
 * of `deviceEvents` in place.
 */
import type { AlertButton } from '@platform/alert';
import type { AppActivity } from '@platform/appState';
import type { SensorStatus } from '@platform/biometrics';
import type { Cookie } from '@platform/cookies';
import { createEmitter } from '@platform/emitter';
import type { HealthDataType } from '@platform/healthStore';
import type { KeychainEntry } from '@platform/keychain';
import type { NetworkState } from '@platform/network';
import { recordedCalls } from '@platform/recorder';
import type { OperatingSystem } from '@platform/system';

class FakeDeviceState {
  os: OperatingSystem = 'android';
  webPage = false;
  activity: AppActivity = 'active';
  network: NetworkState = { isConnected: true, type: 'wifi' };
  sensor: SensorStatus = { available: true, biometryType: 'Biometrics' };
  passesBiometricCheck = true;
  screenReader = false;
  reduceMotion = false;
  /**
   * The written `undefined` makes this an own property, so a reset copies it and clears an earlier
   * URL.
   */
  initialUrl: string | undefined = undefined;
  deniedPermissions: string[] = [];
  healthAccess: HealthDataType[] = [];
  stores = new Map<string, Map<string, string>>();
  keychain = new Map<string, KeychainEntry>();
  files = new Map<string, Uint8Array>();
  cookies: Cookie[] = [];
  openedUrls: string[] = [];
  announcements: string[] = [];
  alerts: { title: string; message?: string; buttons?: AlertButton[] }[] = [];
}

/** The phone that tests run on: set what it should be, read what was done to it. It is new for every test. */
export const fakeDevice = new FakeDeviceState();

export const deviceEvents = {
  activity: createEmitter<AppActivity>(),
  network: createEmitter<NetworkState>(),
  url: createEmitter<string>(),
  back: createEmitter<void>(),
};

export function setAppActivity(activity: AppActivity) {
  // The field changes before the event, so a listener that asks for the current activity gets the
  // new one.
  fakeDevice.activity = activity;
  deviceEvents.activity.emit(activity);
}

/** The arguments of each call that a vendor's method got. */
export function vendorCalls(vendor: string, method: string): unknown[][] {
  return recordedCalls.filter((call) => call.vendor === vendor && call.method === method).map(({ args }) => args);
}

export function resetFakeDevice() {
  // Fills the same object, because other modules hold a reference to it. The new instance brings
  // fresh maps and arrays.
  Object.assign(fakeDevice, new FakeDeviceState());
  recordedCalls.length = 0;
}

/*
 * Checks and requests permissions on a phone and turns each library's answer into one
 * PermissionStatus. Camera, location and notifications go through Expo and share one translation;
 * files go through React Native's Android API. The exported object only looks up the matching pair
 * of functions and calls one.
 */
import type { PermissionResponse } from 'expo';
import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { PermissionsAndroid, Platform } from 'react-native';

import type { Permission, PermissionRationale, Permissions, PermissionStatus } from './types';

export type { PermissionStatus };

type Ask = () => Promise<PermissionStatus>;

/**
 * Wraps an Expo call. A grant wins; otherwise canAskAgain decides: a status of 'denied' stays
 * 'denied' while it is true and becomes 'blocked' once it is false.
 */
const statusOf =
  (ask: () => Promise<PermissionResponse>): Ask =>
  async () => {
    const { granted, canAskAgain, status } = await ask();
    if (granted) return 'granted';
    return canAskAgain ? status : 'blocked';
  };

// The system's pickers need no permission; only the download folder does, up to Android 9.
const needsStoragePermission = Platform.OS === 'android' && Platform.Version <= 28;
const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';

const ASK: Record<Permission, { check: Ask; request: (rationale?: PermissionRationale) => Promise<PermissionStatus> }> =
  {
    camera: {
      check: statusOf(Camera.getCameraPermissionsAsync),
      request: statusOf(Camera.requestCameraPermissionsAsync),
    },
    files: {
      // The system answers only yes or no here, so even a final refusal reads as 'denied'. Only a
      // request can find out that files are 'blocked'.
      check: async () => (!needsStoragePermission || (await PermissionsAndroid.check(STORAGE)) ? 'granted' : 'denied'),
      async request(rationale) {
        const answer = needsStoragePermission ? await PermissionsAndroid.request(STORAGE, rationale) : 'granted';
        // 'granted' and 'denied' have the same names on both sides, so only the third answer needs
        // translating.
        return answer === 'never_ask_again' ? 'blocked' : answer;
      },
    },
    location: {
      check: statusOf(Location.getForegroundPermissionsAsync),
      request: statusOf(Location.requestForegroundPermissionsAsync),
    },
    notifications: {
      check: statusOf(Notifications.getPermissionsAsync),
      request: statusOf(Notifications.requestPermissionsAsync),
    },
  };

export const permissions: Permissions = {
  check: (permission) => ASK[permission].check(),
  request: (permission, rationale) => ASK[permission].request(rationale),
};

import { type PermissionResponse, requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

import type { TrackingPermission } from './types';

type TrackingModule = Record<'getPermissionsAsync' | 'requestPermissionsAsync', () => Promise<PermissionResponse>>;

// The module is linked along with the attribution SDK. A build without it tracks nobody, and has nothing to ask.
const native = Platform.OS === 'ios' ? requireOptionalNativeModule<TrackingModule>('ExpoTrackingTransparency') : null;

export const trackingPermission: TrackingPermission = {
  canAsk: async () => (await native?.getPermissionsAsync())?.status === 'undetermined',
  request: async () => (await native?.requestPermissionsAsync())?.status ?? 'undetermined',
};

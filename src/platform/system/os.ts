import { Platform } from 'react-native';

import type { OperatingSystem } from './types';

export const os: OperatingSystem = Platform.OS === 'ios' ? 'ios' : 'android';

export const isWebPage: boolean = false;

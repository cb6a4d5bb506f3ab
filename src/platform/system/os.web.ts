import { simulatedDevice } from '../browser/simulatedDevice';
import type { OperatingSystem } from './types';

export const os: OperatingSystem = simulatedDevice().os;

export const isWebPage: boolean = simulatedDevice().webPage;

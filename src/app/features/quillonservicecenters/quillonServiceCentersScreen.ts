/*
 * Describes the service centers screen, listed both before and after login, and loads its wrapper
 * through a dynamic import.
 */
import { lazyComponent } from '@core/sdk';
import { quillonServiceCentersNavConfig } from '@sdks/quillonservicecenters/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

/**
 * Created once at module level: a new lazy component per getComponent call would make React
 * remount the screen.
 */
const QuillonServiceCentersWrapper = lazyComponent(
  'QuillonServiceCentersWrapper',
  () => import('./QuillonServiceCentersWrapper'),
);

export const quillonServiceCentersScreen: FeatureScreen = {
  name: ScreenNames.QUILLON_SERVICE_CENTERS_SDK,
  navConfig: quillonServiceCentersNavConfig,
  getComponent: () => QuillonServiceCentersWrapper,
};

/*
 * Names the feature, its screens and the parameters they take, and maps the landing screen, which
 * is the initial route, to its app URL.
 */
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export { QUILLON_SERVICE_CENTERS_TAGS } from './tags';

export enum QuillonServiceCentersFeatures {
  QUILLON_SERVICE_CENTERS = 'QUILLON_SERVICE_CENTERS',
}

export enum Screen {
  QUILLON_BOROUGH = 'BOROUGH',
  QUILLON_SERVICE_CENTERS = 'QUILLON_SERVICE_CENTERS',
}

export type QuillonServiceCentersParamList = {
  /**
   * The borough's title exactly as in the content, such as 'Queens'.
   */
  [Screen.QUILLON_BOROUGH]: { borough: string };
  [Screen.QUILLON_SERVICE_CENTERS]: undefined;
};

export const quillonServiceCentersNavConfig: NavConfig = {
  initialRouteName: Screen.QUILLON_SERVICE_CENTERS,
  screens: { [Screen.QUILLON_SERVICE_CENTERS]: AppUrl.QUILLON_SERVICE_CENTERS },
};

import { DocumentsNavigator } from '@sdks/documents';
import { documentsNavConfig } from '@sdks/documents/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';

// The shared context is already around it, so the row mounts only the navigator.
export const documentsScreen: FeatureScreen = {
  name: ScreenNames.DOCUMENTS_SDK,
  navConfig: documentsNavConfig,
  getComponent: () => DocumentsNavigator,
};

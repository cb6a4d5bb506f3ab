import { authScreen } from './auth/authScreen';
import { coldStateScreen } from './coldstate/coldStateScreen';
import { debugScreens } from './debug/debugScreens';
import { savedIdCardScreen } from './idcard/savedIdCardScreen';
import { quillonServiceCentersScreen } from './quillonservicecenters/quillonServiceCentersScreen';
import type { FeatureScreen } from './types';

/** What can be opened before login, in any order. */
export const signedOutScreens: FeatureScreen[] = [
  // One line for each feature.
  savedIdCardScreen,
  ...debugScreens,
  quillonServiceCentersScreen,
  authScreen,
  coldStateScreen,
];

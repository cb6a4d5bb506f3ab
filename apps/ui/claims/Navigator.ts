import { createMicroAppStack } from '@microapps/shell';

import type { ClaimsParamList } from './paths';
import { claimsScreens } from './screens/claimsScreens';
import { useClaimsMicroappContext } from './useClaimsMicroappContext';

/** One table for each area. The stack starts at the first screen. */
const screens = { ...claimsScreens };

export const Navigator = createMicroAppStack<Pick<ClaimsParamList, keyof typeof screens>>(
  screens,
  () => useClaimsMicroappContext('navigator').content,
  { hasSideNavigation: true },
);

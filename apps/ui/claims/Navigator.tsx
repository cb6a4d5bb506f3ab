/*
 * Joins the screen tables of the three areas into one stack and chooses where it starts. A
 * requested screen wins if a table holds it, otherwise the width of the window decides.
 */
import { useIsDesktop } from '@microapps/runtime';
import { createMicroAppStack } from '@microapps/shell';

import type { ClaimsParamList, ClaimsScreen } from './paths';
import { claimsScreens } from './screens/claimsScreens';
import { eobScreens } from './screens/eobScreens';
import { submissionScreens } from './screens/submissionScreens';
import { useClaimsMicroappContext } from './useClaimsMicroappContext';

/** One table for each area. */
const screens = { ...claimsScreens, ...eobScreens, ...submissionScreens };

type Screens = Pick<ClaimsParamList, keyof typeof screens>;

const Stack = createMicroAppStack<Screens>(screens, () => useClaimsMicroappContext('navigator').content, {
  hasSideNavigation: true,
});

/**
 * Narrows a name to the screens in the tables. No name, or one that has no screen here, gives
 * false and leads to the default start.
 */
const isBuilt = (name?: ClaimsScreen): name is keyof Screens => name !== undefined && name in screens;

/** A wide window has the places of the landing beside the list, and starts there. */
export function Navigator({ initialRouteName }: { initialRouteName?: ClaimsScreen }) {
  const first = useIsDesktop() ? 'ClaimsSummary' : 'ClaimsLanding';
  return <Stack initialRouteName={isBuilt(initialRouteName) ? initialRouteName : first} />;
}

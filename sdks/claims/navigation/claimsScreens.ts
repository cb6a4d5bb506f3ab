import { ClaimsLanding } from '../screens/ClaimsLanding/ClaimsLanding';
import { Screen } from './Screen';
import type { ClaimsScreens } from './types';

export const claimsScreens = {
  [Screen.LANDING]: {
    getComponent: () => ClaimsLanding,
    header: 'landing',
    title: ({ content }) => content.claimsLandingPage.claims,
  },
} satisfies ClaimsScreens;

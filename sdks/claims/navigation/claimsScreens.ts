import type { ClaimsScreens } from './types';

export const claimsScreens = {} satisfies ClaimsScreens;

import type { ClaimsScreens } from './types';

export const supplementalScreens = {} satisfies ClaimsScreens;

import type { ClaimsScreens } from './types';

export const eobScreens = {} satisfies ClaimsScreens;

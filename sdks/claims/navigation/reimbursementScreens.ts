import type { ClaimsScreens } from './types';

export const reimbursementScreens = {} satisfies ClaimsScreens;

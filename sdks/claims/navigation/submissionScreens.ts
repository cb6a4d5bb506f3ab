import type { ClaimsScreens } from './types';

export const submissionScreens = {} satisfies ClaimsScreens;

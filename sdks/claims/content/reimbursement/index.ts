/*
 * Contributes no texts: `reimbursement` ignores its translator and returns an empty object.
 */
import type { Translate } from '@core/content';

export const reimbursement = (_t: Translate) => ({});

/*
 * Wraps the reimbursement screen's styles under their key for the merged object.
 */
import type { Theme } from '@core/host';

import { editReimbursementStyles } from '../screens/EditReimbursement/editReimbursementStyles';

export const reimbursementStyles = (theme: Theme) => ({ editReimbursement: editReimbursementStyles(theme) });

import type { Theme } from '@core/host';

import { editReimbursementStyles } from '../screens/EditReimbursement/styles';

export const reimbursementStyles = (theme: Theme) => ({ editReimbursement: editReimbursementStyles(theme) });

import type { Translate } from '@core/content';

export const uploadClaim = (t: Translate) => ({
  directDeposit: t('Direct Deposit', 'Depósito directo'),
});

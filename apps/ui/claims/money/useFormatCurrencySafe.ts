import { useCallback } from 'react';

import { formatCurrency } from '@core/format';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

const signs = { minus: '-', plus: '+' };

export type FormatPrice = (amount: number | undefined, sign?: keyof typeof signs) => string;

/** Writes an amount, or that there is none. */
export function useFormatCurrencySafe(): FormatPrice {
  const { notAvailable } = useClaimsMicroappContext('formatCurrencySafe').content;
  return useCallback(
    (amount, sign) =>
      amount === undefined || Number.isNaN(amount)
        ? notAvailable
        : `${sign ? signs[sign] : ''}${formatCurrency(amount)}`,
    [notAvailable],
  );
}

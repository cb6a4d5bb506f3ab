import { useCallback, useState } from 'react';

import { useFocus } from '@core/hooks';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { PaymentMethods } from '../../services/types';

/** Reads the member's payment methods whenever the screen gains focus. Absent once loaded, they could not be read. */
export function usePaymentMethods() {
  const { paymentsService } = useClaimsContextOnly();
  const [result, setResult] = useState<{ payments?: PaymentMethods }>();
  const reload = useCallback(
    async () => setResult({ payments: await paymentsService.getPaymentMethods() }),
    [paymentsService],
  );
  useFocus(() => void reload(), undefined, [reload]);

  function retry() {
    setResult(undefined);
    void reload();
  }

  return { isLoading: !result, payments: result?.payments, reload, retry };
}

import { useEffect, useEffectEvent, useState } from 'react';

import { isConnectionError } from '@core/errors';
import { Business } from '@core/models';

import { useAuthContextOnly } from '../../AuthContext';

/**
 * The token of an invitation link stands in for the member ID. Once it is refused, the form asks for the ID; without a
 * connection it can be checked again.
 */
export function useBypassToken(token: string | undefined, onFailure: (error: unknown, retry: () => void) => void) {
  const { registrationService, setBusinessContext, state } = useAuthContextOnly();
  const [checked, setChecked] = useState<{ isValid: boolean; token: string }>();
  const [tries, setTries] = useState(1);
  const isCommercial = state.business === Business.COMMERCIAL;

  // Only the commercial line sends invitations, whichever line was used last on this phone.
  const switchLine = useEffectEvent(() => setBusinessContext({ business: Business.COMMERCIAL }));
  useEffect(() => {
    if (token && !isCommercial) switchLine();
  }, [isCommercial, token]);

  const onUnchecked = useEffectEvent((failedToken: string, error: unknown) => {
    if (!isConnectionError(error)) setChecked({ isValid: false, token: failedToken });
    onFailure(error, () => setTries(tries + 1));
  });
  useEffect(() => {
    if (!token || !isCommercial) return;
    registrationService.validateHcidBypassToken({ token }).then(
      () => setChecked({ isValid: true, token }),
      (error: unknown) => onUnchecked(token, error),
    );
  }, [isCommercial, registrationService, token, tries]);

  const isChecking = Boolean(token) && checked?.token !== token;
  return { hcidBypassToken: token && (isChecking || checked?.isValid) ? token : undefined, isChecking };
}

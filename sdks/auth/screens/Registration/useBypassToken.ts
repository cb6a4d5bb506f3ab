import { useEffect, useEffectEvent, useState } from 'react';

import { Business } from '@core/models';

import { useAuthContextOnly } from '../../AuthContext';

/** The token of an invitation link stands in for the member ID. Once it is refused, the form asks for the ID. */
export function useBypassToken(token: string | undefined, onRefusal: (error: unknown) => void) {
  const { registrationService, setBusinessContext, state } = useAuthContextOnly();
  const [checked, setChecked] = useState<{ isValid: boolean; token: string }>();
  const isCommercial = state.business === Business.COMMERCIAL;

  // Only the commercial line sends invitations, whichever line was used last on this phone.
  const switchLine = useEffectEvent(() => setBusinessContext({ business: Business.COMMERCIAL }));
  useEffect(() => {
    if (token && !isCommercial) switchLine();
  }, [isCommercial, token]);

  const reportRefusal = useEffectEvent(onRefusal);
  useEffect(() => {
    if (!token || !isCommercial) return;
    registrationService.validateHcidBypassToken({ token }).then(
      () => setChecked({ isValid: true, token }),
      (error: unknown) => {
        setChecked({ isValid: false, token });
        reportRefusal(error);
      },
    );
  }, [isCommercial, registrationService, token]);

  const isChecking = Boolean(token) && checked?.token !== token;
  return { hcidBypassToken: token && (isChecking || checked?.isValid) ? token : undefined, isChecking };
}

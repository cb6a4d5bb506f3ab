import { useEffect, useEffectEvent, useState } from 'react';

import { useAuthContextOnly } from '../../AuthContext';

/** The token of an invitation link stands in for the member ID. Once it is refused, the form asks for the ID. */
export function useBypassToken(token: string | undefined, onRefusal: (error: unknown) => void) {
  const { registrationService } = useAuthContextOnly();
  const [checked, setChecked] = useState<{ isValid: boolean; token: string }>();

  const reportRefusal = useEffectEvent(onRefusal);
  useEffect(() => {
    if (!token) return;
    registrationService.validateHcidBypassToken({ token }).then(
      () => setChecked({ isValid: true, token }),
      (error: unknown) => {
        setChecked({ isValid: false, token });
        reportRefusal(error);
      },
    );
  }, [registrationService, token]);

  const isChecking = Boolean(token) && checked?.token !== token;
  return { hcidBypassToken: token && (isChecking || checked?.isValid) ? token : undefined, isChecking };
}

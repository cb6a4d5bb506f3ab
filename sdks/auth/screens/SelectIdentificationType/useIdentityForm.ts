import { useLayoutEffect, useState } from 'react';

import { LongForm } from '@core/forms';

import { useAuthContextOnly } from '../../AuthContext';

/** Begins the form that asks who somebody is. It lasts until they leave the choice of its identifier, too. */
export function useIdentityForm(): void {
  const { setState } = useAuthContextOnly();
  const [identityForm] = useState(() => new LongForm());
  useLayoutEffect(() => {
    setState({ identityForm });
    return () => setState({ identityForm: undefined });
  }, [identityForm, setState]);
}

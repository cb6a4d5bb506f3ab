import { useLayoutEffect, useState } from 'react';

import { LongForm } from '@core/forms';

import { useAuthContextOnly } from '../../AuthContext';
import type { ValidateMemberIdOption } from '../../constants';
import { identityStep } from '../ValidateMemberInfo/identityStep';

/** Begins the form that asks who somebody is. It lasts until they leave the choice of its identifier, too. */
export function useIdentityForm() {
  const { setState } = useAuthContextOnly();
  const [identityForm] = useState(() => new LongForm());
  const [kind, setKind] = useState<ValidateMemberIdOption>();
  useLayoutEffect(() => {
    setState({ identityForm });
    return () => setState({ identityForm: undefined });
  }, [identityForm, setState]);

  return {
    /** One kind of ID is no other, but the name stays. */
    onKindChosen(chosen: ValidateMemberIdOption) {
      const held = identityStep.read(identityForm);
      if (held && chosen !== kind) identityStep.hold(identityForm, { ...held, id: '' });
      setKind(chosen);
    },
  };
}

import { useState } from 'react';

import { FormStep, LongForm } from '@core/forms';

import { useAuthContextOnly } from '../../AuthContext';
import type { ValidateMemberIdOption } from '../../constants';
import type { MemberFormValues } from './validateMemberSchema';

const identityStep = new FormStep<MemberFormValues>();
const kindOfId = new FormStep<ValidateMemberIdOption>();

/** What somebody types of themselves, and the form that holds it. An invitation skips the step that begins that form. */
export function useIdentityStep(kind: ValidateMemberIdOption): [typeof identityStep, LongForm] {
  const { identityForm } = useAuthContextOnly().state;
  const [form] = useState(() => {
    const open = identityForm ?? new LongForm();
    const held = identityStep.read(open);
    // One kind of ID is no other, but the name stays.
    if (held && kindOfId.read(open) !== kind) identityStep.hold(open, { ...held, id: '' });
    kindOfId.hold(open, kind);
    return open;
  });
  return [identityStep, form];
}

import { useState } from 'react';

import { LongForm } from '@core/forms';

import { useAuthContextOnly } from '../AuthContext';

/** What the steps of a registration or a recovery have been given. An invitation skips the step that begins it. */
export function useOpenForm(): LongForm {
  const { identityForm } = useAuthContextOnly().state;
  const [form] = useState(() => identityForm ?? new LongForm());
  return form;
}

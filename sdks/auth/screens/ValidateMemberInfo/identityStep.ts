/*
 * Creates a form step typed with the member form's values.
 */
import { FormStep } from '@core/forms';

import type { MemberFormValues } from './validateMemberSchema';

export const identityStep = new FormStep<MemberFormValues>();

/*
 * Sets up the account form: its value type, its validation and its starting values. The form is a
 * step of the shared accountForm, so entries can outlast the screen, except for the passwords,
 * which are blanked on leaving. Validation joins the account fields with password rules that
 * depend on the current user name, and a verified recovery number is copied in from the
 * registration data.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { z } from 'zod';

import { FormStep, useStepForm } from '@core/forms';
import { isPhoneNumberInvalid } from '@core/validators';

import { useAuthContextOnly } from '../../AuthContext';
import type { PasswordValues } from '../../components/Password/createPasswordSchema';
import { usePasswordRules } from '../../components/Password/usePasswordRules';
import { useRegistration } from '../../hooks/useRegistration';
import { getUsernameValidationItems } from './usernameRules';

export interface CreateAccountValues extends PasswordValues {
  email: string;
  paperlessPreference: boolean;
  /**
   * May be empty only in an Okta registration. Any number that is entered must be valid in either
   * case.
   */
  recoveryNumber: string;
  termsOfUseAccepted: boolean;
  username: string;
}

/**
 * The cleanup below and useStepForm must use this same instance, or the blanking would miss the
 * values that the form holds.
 */
const accountStep = new FormStep<CreateAccountValues>();

export function useCreateAccountForm() {
  const { content, features } = useAuthContextOnly();
  const { accountForm, isOkta, registrationData } = useRegistration();
  const { schemaFor } = usePasswordRules();
  const { formErrors, memberFields } = content.createAccount;

  // Uses the same rule list as UsernameField, so the hints on screen and the schema can't
  // disagree.
  const meetsRules = (name: string) =>
    getUsernameValidationItems(memberFields.usernameValidations, name, features).every(({ valid }) => valid);
  const account = z.object({
    email: z.string().min(1, formErrors.emailRequired).pipe(z.email(formErrors.emailInvalid)),
    paperlessPreference: z.boolean(),
    recoveryNumber: z
      .string()
      .refine((number) => (isOkta && !number) || !isPhoneNumberInvalid(number), formErrors.recoveryNumberInvalid),
    termsOfUseAccepted: z.boolean().refine(Boolean, formErrors.termsOfUseRequired),
    username: z.string().min(1, formErrors.usernameRequired).refine(meetsRules, formErrors.usernameInvalid),
  });

  // A password is typed anew by whoever comes back.
  useEffect(
    () => () => {
      // Runs on unmount, and also if accountForm is replaced. The other entries are put back
      // unchanged, and nothing is written when the step holds no values.
      const held = accountStep.read(accountForm);
      if (held) accountStep.hold(accountForm, { ...held, confirmPassword: '', password: '' });
    },
    [accountForm],
  );

  // The default values take email and recovery number from the registration data. The resolver
  // builds the combined schema at each validation, because a schema made once would keep judging
  // the password against an old name.
  const form = useStepForm(accountStep, accountForm, {
    defaultValues: {
      confirmPassword: '',
      email: registrationData.email,
      paperlessPreference: false,
      password: '',
      recoveryNumber: registrationData.recoveryNumber,
      termsOfUseAccepted: false,
      username: '',
    },
    mode: 'onChange',
    // The password's rules depend on the user name beside it.
    resolver: (values, ...rest) => zodResolver(account.and(schemaFor(values.username)))(values, ...rest),
  });

  // The field is hidden then, and may hold another number from before.
  const { setValue } = form;
  const { recoveryNumber } = registrationData;
  // Default values alone would not do, as entries held from an earlier visit could differ. An
  // empty number is skipped, so it never wipes what the user typed.
  useEffect(() => {
    if (recoveryNumber) setValue('recoveryNumber', recoveryNumber);
  }, [recoveryNumber, setValue]);
  return form;
}

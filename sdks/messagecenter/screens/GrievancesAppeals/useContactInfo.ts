/*
 * Runs the form of the contact step. It offers the profile's email and phone number as defaults,
 * checks the answers against a schema that depends on the type and topic chosen before, and merges
 * them into the shared request before moving on. The overview step therefore has to come first.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useWatch } from 'react-hook-form';

import { formatPhoneNumber } from '@core/format';
import { FormStep, useStepForm } from '@core/forms';
import { MessageCenter, PhoneType } from '@core/models';
import { readOr, useAsyncResource } from '@core/sdk';

import { Screen } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useGrievanceRequest } from './useGrievanceRequest';
import { type ContactInfoValues, contactInfoValidationSchema, isPharmacyAppeal } from './validation';

const { GrievanceFor, GrievancesAppealsContactType: ContactType } = MessageCenter;

/**
 * Created once for the module, so that each render passes the same object to useStepForm.
 */
const contactInfoStep = new FormStep<ContactInfoValues>();

export function useContactInfo() {
  const { profileService, state } = useMessageCenterContextOnly();
  const { navigation, request, texts, update } = useGrievanceRequest();
  const [readEmail] = useAsyncResource(profileService.getPrimaryEmail);
  const [readPhones] = useAsyncResource(profileService.getPhoneNumbers);
  // What the profile holds only saves typing, so the form does not fail with it.
  const phones = readOr(readPhones, undefined)?.numbers;
  // An empty primary number falls through to the mobile one as well, which ?? would not do.
  const phone = phones?.[PhoneType.PRIMARY] || phones?.[PhoneType.MOBILE];
  const email = readOr(readEmail, '');

  const { control, handleSubmit, setValue } = useStepForm(contactInfoStep, state.grievance, {
    defaultValues: {
      authorization: '',
      claimNumber: '',
      contactType: undefined,
      doctorName: '',
      emailAddress: email,
      grievanceFor: undefined,
      name: '',
      phoneNumber: formatPhoneNumber(phone),
      prescription: '',
    },
    mode: 'all',
    resolver: zodResolver(contactInfoValidationSchema(texts, request)),
  });
  // Watching these two renders the hook again when either choice changes, which keeps needs up to
  // date.
  const [contactType, grievanceFor] = useWatch({ control, name: ['contactType', 'grievanceFor'] });

  // The callback runs only once the schema passes, and gets the parsed values: trimmed texts and a
  // phone number of bare digits.
  const proceed = handleSubmit((answers) => {
    update(answers);
    navigation.navigate(Screen.GRIEVANCE_APPEAL_MORE_DETAILS);
  });

  return {
    control,
    needs: {
      email: contactType === ContactType.EMAIL,
      name: grievanceFor === GrievanceFor.SOMEONE_ELSE,
      phone: contactType === ContactType.PHONE,
      prescription: isPharmacyAppeal(request),
    },
    onContinuePress: () => void proceed(),
    // The name field is hidden for oneself, but the schema still refuses a filled name of one
    // word. Clearing it keeps a leftover such as "Al" from blocking the form unseen, or from
    // appearing in the preview.
    onPersonChosen(person: string) {
      if (person === GrievanceFor.MYSELF) setValue('name', '');
    },
  };
}

import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent } from 'react';
import { useWatch } from 'react-hook-form';

import { useStepForm } from '@core/forms';
import { keysOf } from '@core/utils';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { type ContactInformation, type MemberDemographics, NEW_ADDRESS_ID } from '../../contract';
import { steps } from '../../utils/formSteps';
import { getContactInformationValidationSchema, getContactOnRecord, toAddressFields } from './contactForm';

export function usePatientContactInformation(demographics: MemberDemographics | undefined) {
  const { content, state } = useClaimsContextOnly();
  const texts = content.onlineClaimSubmissionContactAndReimbursement.patientContactInfo;
  const initial = getContactOnRecord(demographics);
  const addresses = Object.entries(demographics?.addresses ?? {}).map(([type, address]) => ({
    fields: toAddressFields(address),
    label: [address.streetAddress1, address.city].filter(Boolean).join(', '),
    value: type,
  }));
  const initialAddress = addresses.find(({ fields }) => fields.streetAddress === initial.streetAddress);

  const defaultValues = {
    addressSelected: initialAddress?.value ?? NEW_ADDRESS_ID,
    alternatePhoneNumber: '',
    isContactInformationSaved: false,
    ...initial,
  };
  const { control, formState, handleSubmit, reset, setValue, trigger } = useStepForm(steps.contact, state.form, {
    defaultValues,
    mode: 'all',
    resolver: zodResolver(getContactInformationValidationSchema(content)),
  });

  // The member may correct their profile while this step is open. What is on record may not fit, either.
  const followRecord = useEffectEvent(() => {
    if (!steps.contact.read(state.form)) reset(defaultValues);
    void trigger();
  });
  useEffect(() => followRecord(), [demographics]);

  function onAddressChange(chosen: string) {
    const fields = addresses.find(({ value }) => value === chosen)?.fields ?? toAddressFields();
    for (const name of keysOf(fields)) setValue(name, fields[name], { shouldValidate: true });
  }

  return {
    addressItems: [...addresses, { label: texts.newAddress, value: NEW_ADDRESS_ID }],
    control,
    isAddressSelected: useWatch({ control, name: 'addressSelected' }) !== '',
    isValid: formState.isValid,
    onAddressChange,
    /** What is typed over a known address is another one. */
    onAddressEdit: () => setValue('addressSelected', NEW_ADDRESS_ID),
    /** Hands over the details, if they are valid. */
    submit: (onValid: (details: ContactInformation) => void) =>
      void handleSubmit(({ addressSelected: _picked, ...details }) => onValid(details))(),
    texts,
  };
}

export type ContactForm = ReturnType<typeof usePatientContactInformation>;

/*
 * Keeps the care providers of the claim and the draft of the next one. Opening the drawer resets
 * the draft, saving validates it, and a valid draft is appended to the claim's array. Saved
 * providers come back as labelled rows for the list, with address and phone numbers formatted for
 * display while the stored values stay unchanged.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useFieldArray, useForm } from 'react-hook-form';

import { formatAddress, formatPhoneNumber } from '@core/format';

import { useClaimsContext } from '../../../ClaimsContext';
import type { SectionProps } from '../claimForm';
import { addOnlineClaimsProviderFormValidationSchema } from '../schemas';
import type { Provider } from './AddProviderForm';

/**
 * Blank values for each field, nested address included; form.reset() returns the draft to them.
 */
const EMPTY_PROVIDER: Provider = {
  address: { city: '', state: '', streetAddress1: '', streetAddress2: '', zipCode: '' },
  faxNumber: '',
  name: '',
  phoneNumber: '',
  specialty: '',
  treatmentDate: '',
};

/**
 * Blank parts are dropped before joining, so an address without a second street line leaves no
 * empty line in the middle.
 */
const addressLines = ({ address }: Provider) =>
  [address.streetAddress1, address.streetAddress2, formatAddress(address)].filter(Boolean).join('\n');

export function useOnlineSupplementalBenefitClaimsProviderInformation({ control }: SectionProps) {
  const content = useClaimsContext('onlineSupplementalClaim').content.careProviderInformation;
  const { labels } = content;
  const { append, fields, remove } = useFieldArray({ control, name: 'providers' });
  const [isAdding, setIsAdding] = useState(false);
  // Mode 'all' validates on change and on blur, so errors can show before the first save.
  const form = useForm({
    defaultValues: EMPTY_PROVIDER,
    mode: 'all',
    resolver: zodResolver(addOnlineClaimsProviderFormValidationSchema(content)),
  });

  function onAddCareProviderPress() {
    form.reset();
    setIsAdding(true);
  }

  // Receives the resolver's output, so texts are already trimmed. Focus is turned off because a
  // saved row has no input to focus.
  function handleProviderAdded(provider: Provider) {
    // The drawer can be pressed again while it slides away.
    if (isAdding) append(provider, { shouldFocus: false });
    setIsAdding(false);
  }

  return {
    content,
    formControl: form.control,
    // The picker sits outside the form fields, so its date is written by path and validated at
    // once.
    handleDateChange: (date: string) => form.setValue('treatmentDate', date, { shouldValidate: true }),
    isAdding,
    onAddCareProviderPress,
    // Invalid input never reaches handleProviderAdded, and the drawer then stays open with the
    // draft.
    onAddProviderPress: () => void form.handleSubmit(handleProviderAdded)(),
    onDismiss: remove,
    // Only hides the drawer; the draft is cleared the next time it opens.
    onDrawerClose: () => setIsAdding(false),
    providerFields: fields.map((provider) => ({
      id: provider.id,
      rows: [
        { label: labels.name, value: provider.name },
        { label: labels.treatmentDate, value: provider.treatmentDate },
        { label: labels.specialty, value: provider.specialty },
        { label: labels.address, value: addressLines(provider) },
        { label: labels.phoneNumber, value: formatPhoneNumber(provider.phoneNumber) },
        { label: labels.fax, value: formatPhoneNumber(provider.faxNumber) },
      ],
    })),
  };
}

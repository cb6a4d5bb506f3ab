/*
 * Keeps the facilities of the claim and the draft of the next one. The draft lives in a form of
 * its own, and a valid save appends it to the claim's array. One picker serves four fields, so the
 * field pressed last is remembered and receives the picked text.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useFieldArray, useForm } from 'react-hook-form';

import { useClaimsContext } from '../../../ClaimsContext';
import type { SectionProps } from '../claimForm';
import { addOnlineClaimsFacilityFormValidationSchema } from '../schemas';
import { type Facility, PICKER_FIELDS, type PickerTarget } from './AddFacilityForm';

const EMPTY_FACILITY: Facility = {
  admissionDate: '',
  admissionTime: '',
  dischargeDate: '',
  dischargeTime: '',
  name: '',
};

export function useOnlineSupplementalBenefitClaimsFacilityInformation({ control }: SectionProps) {
  const content = useClaimsContext('onlineSupplementalClaim').content.facilityInformation;
  const { labels } = content;
  const { append, fields, remove } = useFieldArray({ control, name: 'facilities' });
  const [isAdding, setIsAdding] = useState(false);
  const [selectedField, setSelectedField] = useState<PickerTarget>(PICKER_FIELDS[0]);
  // Uses the same schema as the claim's list, so an entry the drawer accepts passes there too.
  const form = useForm({
    defaultValues: EMPTY_FACILITY,
    mode: 'all',
    resolver: zodResolver(addOnlineClaimsFacilityFormValidationSchema(content.errors)),
  });

  function onAddFacilityPress() {
    // Clears what a cancelled or saved draft left behind, since closing the drawer does not.
    form.reset();
    setIsAdding(true);
  }

  // Runs only after the draft passed its schema. shouldFocus is off because append would otherwise
  // try to focus an input of the new row, and saved rows have none.
  function handleFacilityAdded(facility: Facility) {
    // The drawer can be pressed again while it slides away.
    if (isAdding) append(facility, { shouldFocus: false });
    setIsAdding(false);
  }

  // Times may be blank, so trim removes the space left after the date: '03/05/2026 ' becomes
  // '03/05/2026'.
  return {
    content,
    facilityFields: fields.map((facility) => ({
      id: facility.id,
      rows: [
        { label: labels.name, value: facility.name },
        { label: labels.admitted, value: `${facility.admissionDate} ${facility.admissionTime}`.trim() },
        { label: labels.discharged, value: `${facility.dischargeDate} ${facility.dischargeTime}`.trim() },
      ],
    })),
    formControl: form.control,
    isAdding,
    onAddFacilityPress,
    onDateTimeIconPress: setSelectedField,
    onDismiss: remove,
    onDrawerClose: () => setIsAdding(false),
    // handleSubmit returns a function, hence the second call. An invalid draft leaves the drawer
    // open.
    onSavePress: () => void form.handleSubmit(handleFacilityAdded)(),
    picker: {
      // A value set from code is not validated by default, so shouldValidate is needed to refresh
      // the field's error after a pick.
      onSubmit: (text: string) => form.setValue(selectedField.field, text, { shouldValidate: true }),
      title: labels[selectedField.field],
      type: selectedField.type,
    },
  };
}

import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useFieldArray, useForm } from 'react-hook-form';

import { useScopedClaimsContext } from '../../../ClaimsContext';
import { FormText } from '../../../components/Form/FormText';
import type { ClaimValues, SectionProps } from '../claimForm';
import { addOnlineClaimsFacilityFormValidationSchema } from '../schemas';
import { AddEntryDrawer, EntryPickerField } from './AddEntryDrawer';
import { FacilityProviderInformation } from './FacilityProviderInformation';

type Facility = ClaimValues['facilities'][number];

const EMPTY_FACILITY: Facility = {
  admissionDate: '',
  admissionTime: '',
  dischargeDate: '',
  dischargeTime: '',
  name: '',
};

const PICKER_FIELDS = [
  { field: 'admissionDate', type: 'date' },
  { field: 'admissionTime', type: 'time' },
  { field: 'dischargeDate', type: 'date' },
  { field: 'dischargeTime', type: 'time' },
] as const;

export function OnlineSupplementalBenefitClaimsFacilityInformation({
  control,
  isRequired,
}: SectionProps & { isRequired: boolean }) {
  const content = useScopedClaimsContext('onlineSupplementalClaim').content.facilityInformation;
  const { labels } = content;
  const { append, fields, remove } = useFieldArray({ control, name: 'facilities' });
  const [isAdding, setIsAdding] = useState(false);
  const [selectedField, setSelectedField] = useState<(typeof PICKER_FIELDS)[number]>(PICKER_FIELDS[0]);
  const form = useForm({
    defaultValues: EMPTY_FACILITY,
    mode: 'all',
    resolver: zodResolver(addOnlineClaimsFacilityFormValidationSchema(content.errors)),
  });

  function onAddFacilityPress() {
    form.reset();
    setIsAdding(true);
  }

  function handleFacilityAdded(facility: Facility) {
    if (isAdding) append(facility, { shouldFocus: false });
    setIsAdding(false);
  }

  return (
    <>
      <FacilityProviderInformation
        baseTestID="claims.onlineSupplementalBenefitClaimsSubmission.onlineSupplementalBenefitClaimsFacilityInformation"
        disclaimer={isRequired ? content.disclaimer : content.optionalDisclaimer}
        facilityProviderFields={fields.map((facility) => ({
          id: facility.id,
          rows: [
            { label: labels.name, value: facility.name },
            { label: labels.admitted, value: `${facility.admissionDate} ${facility.admissionTime}`.trim() },
            { label: labels.discharged, value: `${facility.dischargeDate} ${facility.dischargeTime}`.trim() },
          ],
        }))}
        linkText={content.addFacility}
        onAddPress={onAddFacilityPress}
        onDismiss={remove}
      />
      <AddEntryDrawer
        onAddPress={() => void form.handleSubmit(handleFacilityAdded)()}
        onClose={() => setIsAdding(false)}
        picker={{
          onSubmit: (text) => form.setValue(selectedField.field, text, { shouldValidate: true }),
          title: labels[selectedField.field],
          type: selectedField.type,
        }}
        title={content.addFacility}
        visible={isAdding}
      >
        <FormText control={form.control} label={labels.name} name="name" />
        {PICKER_FIELDS.map((target) => (
          <EntryPickerField
            key={target.field}
            control={form.control}
            label={labels[target.field]}
            name={target.field}
            onOpen={() => setSelectedField(target)}
            type={target.type}
          />
        ))}
      </AddEntryDrawer>
    </>
  );
}

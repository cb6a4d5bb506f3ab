/*
 * Draws the fields for one facility: a name, then a picker field for each entry of PICKER_FIELDS.
 * Pressing one of those reports its target to the parent, whose single picker then fills that
 * field.
 */
import type { Control } from 'react-hook-form';

import { FormRefusal } from '@ui/form';

import { useClaimsContext } from '../../../ClaimsContext';
import { FormText } from '../../../components/Form/FormText';
import type { ClaimValues } from '../claimForm';
import { EntryPickerField } from './AddEntryDrawer';

/**
 * One row of the claim's facilities list, as typed and before parsing.
 */
export type Facility = ClaimValues['facilities'][number];

/**
 * The order here is the order on screen, and the first entry is also the picker's initial target.
 * Each field name must exist in Facility and in the labels, since it serves as form path and as
 * label key.
 */
export const PICKER_FIELDS = [
  { field: 'admissionDate', type: 'date' },
  { field: 'admissionTime', type: 'time' },
  { field: 'dischargeDate', type: 'date' },
  { field: 'dischargeTime', type: 'time' },
] as const;

export type PickerTarget = (typeof PICKER_FIELDS)[number];

interface AddFacilityFormProps {
  control: Control<Facility, unknown>;
  onDateTimeIconPress: (target: PickerTarget) => void;
}

export function AddOnlineSupplementalBenefitClaimsFacilityForm({ control, onDateTimeIconPress }: AddFacilityFormProps) {
  const { labels } = useClaimsContext('onlineSupplementalClaim').content.facilityInformation;

  return (
    <>
      <FormText control={control} label={labels.name} name="name" />
      {PICKER_FIELDS.map((target) => (
        <EntryPickerField
          key={target.field}
          control={control}
          label={labels[target.field]}
          name={target.field}
          onOpen={() => onDateTimeIconPress(target)}
          type={target.type}
        />
      ))}
      <FormRefusal control={control} />
    </>
  );
}

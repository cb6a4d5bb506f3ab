/*
 * Adds or edits one insurance entry in a drawer with two levels: first the type, then the fields
 * for that type. Both levels work on a single form held here, so the type chosen on the first
 * decides what the second draws and what the schema requires.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import type { AdditionalInsurance } from '@sdks/profile/contract';
import { LevelTwoModal } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { AdditionalInsuranceForm } from './AdditionalInsuranceForm';
import { AdditionalInsuranceType } from './AdditionalInsuranceType';
import { getAdditionalInsuranceFormSchema, type InsuranceValues } from './insuranceForm';

interface ModalProps {
  /** The entry to edit. */
  insurance?: AdditionalInsurance;
  /** Called once the drawer has slid away. */
  onClose: () => void;
  onSave: (insurance: AdditionalInsurance) => void;
}

export function AdditionalInsuranceModal({ insurance, onClose, onSave }: ModalProps) {
  const { additionalInsuranceCoverage, additionalInsuranceForm, claimForm } = useClaimsContextOnly().content;
  // Closing happens in two stages. `close` only hides the drawer, and `onHide` then calls
  // `onClose`, on which the parent unmounts it. Calling `onClose` straight away would cut the
  // slide short.
  const [visible, setVisible] = useState(true);
  const { control, handleSubmit, setValue } = useForm<InsuranceValues, unknown, InsuranceValues>({
    defaultValues: insurance,
    mode: 'all',
    resolver: zodResolver(getAdditionalInsuranceFormSchema(claimForm)),
  });
  const insuranceType = useWatch({ control, name: 'insuranceType' });
  const close = () => setVisible(false);

  // Runs only with values that passed the schema. The flag comes after the spread, so an edited
  // entry is also marked as new and is sent with the next step.
  function save(values: InsuranceValues) {
    onSave({ ...values, isNewInsurance: true });
    close();
  }

  return (
    <LevelTwoModal
      levels={[
        {
          render: () => (
            <AdditionalInsuranceType
              insuranceType={insuranceType}
              onCancelPress={close}
              onInsuranceTypeSelect={(type) => setValue('insuranceType', type)}
            />
          ),
          title: additionalInsuranceCoverage.add,
        },
        {
          buttons: [{ onPress: () => void handleSubmit(save)(), title: additionalInsuranceForm.save }],
          render: () => <AdditionalInsuranceForm control={control} insuranceType={insuranceType} />,
          title: additionalInsuranceForm.title,
        },
      ]}
      onHide={onClose}
      onRequestClose={close}
      visible={visible}
    />
  );
}

import { View } from 'react-native';

import { US_STATES_EN } from '@core/models';
import { Tooltip } from '@ui';
import { FormSelect } from '@ui/form';

import { FormText } from '../../components/Form/FormText';
import { Section } from '../../components/Submission/Section';
import { type ClaimKind, hasPrescriber } from './medicalClaimValues';
import { testId } from './testId';
import type { MedicalClaimForm } from './useMedicalClaimForm';

function billerOf({ isDurableMedicalEquipment, isLab, isSpecialtyRx }: ClaimKind) {
  if (isDurableMedicalEquipment) return 'supplier';
  if (isSpecialtyRx) return 'pharmacy';
  return isLab ? 'lab' : 'provider';
}

function AddressFields({ form, name }: { form: MedicalClaimForm; name: 'address' | 'retailOrShippingAddress' }) {
  const { content, control, onAddressChange } = form;
  const { labels } = content;
  return (
    <>
      <FormText
        control={control}
        label={labels.address}
        labelAccessory={name === 'address' ? <Tooltip {...content.tooltip.providerAddress} /> : null}
        name={`${name}.streetAddress1`}
        testID={testId('addressInput')}
      />
      <FormText
        control={control}
        label={labels.address2}
        name={`${name}.streetAddress2`}
        testID={testId('address2Input')}
      />
      <FormText control={control} label={labels.city} name={`${name}.city`} testID={testId('cityInput')} />
      <FormSelect
        control={control}
        items={US_STATES_EN}
        label={labels.state}
        name={`${name}.state`}
        onClose={onAddressChange}
        placeholder={content.selectState}
        testID={testId('stateInput')}
      />
      <FormText
        control={control}
        label={labels.zipCode}
        name={`${name}.zipCode`}
        onChangeText={onAddressChange}
        onLeave={onAddressChange}
        testID={testId('zipCodeInput')}
      />
    </>
  );
}

/** Who billed, and who ordered or gave the care. */
export function ProviderSections({ form }: { form: MedicalClaimForm }) {
  const { content, control, kind } = form;
  const { labels, sections, tooltip } = content;
  const person = hasPrescriber(kind) ? 'prescriber' : 'serviceProvider';
  const npi = {
    control,
    keyboardType: 'number-pad',
    label: labels.npi,
    labelAccessory: <Tooltip {...tooltip.nationalProviderId} />,
    maxLength: 10,
  } as const;

  return (
    <>
      <Section title={sections[billerOf(kind)]}>
        <View>
          <FormText
            control={control}
            label={labels.name}
            labelAccessory={kind.isDurableMedicalEquipment ? null : <Tooltip {...tooltip.providerName} />}
            name="providerName"
            testID={testId('providerNameInput')}
          />
          <FormText {...npi} name="npi" placeholder={labels.npi} testID={testId('npiInput')} />
          <FormText
            control={control}
            keyboardType="number-pad"
            label={kind.isSpecialtyRx ? labels.pharmacyTaxId : labels.taxId}
            labelAccessory={<Tooltip {...tooltip.providerTaxId} />}
            maxLength={9}
            name="taxId"
            testID={testId('taxIdInput')}
          />
          <AddressFields form={form} name="address" />
        </View>
      </Section>
      <Section title={person === 'prescriber' ? sections.prescriber : sections.servicingProvider}>
        <View>
          <FormText
            control={control}
            label={labels.name}
            name={`${person}Name`}
            testID={testId(`${person}NameInput`)}
          />
          <FormText
            {...npi}
            name={`${person}Npi`}
            testID={testId(person === 'prescriber' ? 'prescriberNpiInput' : 'serviceProviderTaxIdInput')}
          />
        </View>
      </Section>
      {kind.addressKey && (
        <Section title={sections[kind.addressKey]}>
          <View>
            <AddressFields form={form} name="retailOrShippingAddress" />
          </View>
        </Section>
      )}
    </>
  );
}

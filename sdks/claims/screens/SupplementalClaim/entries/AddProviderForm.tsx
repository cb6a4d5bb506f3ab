/*
 * Draws the fields for one care provider, bound to the drawer's own draft form rather than to the
 * claim. The field helper gives each input its control, label, path and test ID, and the inputs
 * add their keyboard, mask or limit. What counts as valid is decided by the provider schema.
 */
import type { Control, FieldPath } from 'react-hook-form';

import { US_STATES_EN } from '@core/models';
import { FormRefusal, FormSelect } from '@ui/form';

import { useClaimsContext } from '../../../ClaimsContext';
import { FormText } from '../../../components/Form/FormText';
import { FormLimitedText } from '../../../components/Supplemental/FormLimitedText';
import type { ClaimValues } from '../claimForm';
import { EntryPickerField } from './AddEntryDrawer';

export type Provider = ClaimValues['providers'][number];

/**
 * The provider schema sets no maximum length, so the limit on the specialty exists in this field
 * alone.
 */
const SPECIALTY_MAX_LENGTH = 100;
const TEST_ID = 'claims.onlineSupplementalBenefitClaimsSubmission.addOnlineSupplementalBenefitClaimsProviderForm';

export function AddOnlineSupplementalBenefitClaimsProviderForm({ control }: { control: Control<Provider, unknown> }) {
  const { labels, placeholder } = useClaimsContext('onlineSupplementalClaim').content.careProviderInformation;
  // FieldPath admits nested paths such as 'address.city', and a misspelt path fails to compile.
  // The suffix is joined to TEST_ID, so 'cityInput' ends the full test ID of the city field.
  const field = (name: FieldPath<Provider>, label: string, suffix: string) => ({
    control,
    label,
    name,
    testID: `${TEST_ID}.${suffix}`,
  });

  // The date is the one picker field here, so it passes no onOpen to say which field is meant. The
  // mask has ten blanks for the ten digits the schema demands; the pattern there takes no dashes,
  // so the form must hold the number without them. The fax number is marked optional in its label
  // and may stay empty.
  return (
    <>
      <FormText {...field('name', labels.name, 'providerNameInput')} />
      <EntryPickerField
        {...field('treatmentDate', labels.treatmentDate, 'serviceDateInput')}
        buttonTestID={`${TEST_ID}.datePickerButton`}
      />
      <FormLimitedText {...field('specialty', labels.specialty, 'specialtyInput')} maxLength={SPECIALTY_MAX_LENGTH} />
      <FormText
        {...field('address.streetAddress1', labels.address, 'streetAddress1Input')}
        placeholder={placeholder.streetAddress1}
      />
      <FormText
        {...field('address.streetAddress2', labels.streetAddress2, 'streetAddress2Input')}
        placeholder={placeholder.streetAddress2}
      />
      <FormText {...field('address.city', labels.city, 'cityInput')} />
      <FormSelect
        {...field('address.state', labels.state, 'stateSelect')}
        items={US_STATES_EN}
        placeholder={placeholder.state}
      />
      <FormText {...field('address.zipCode', labels.zipCode, 'zipCodeInput')} keyboardType="number-pad" maxLength={5} />
      <FormText
        {...field('phoneNumber', labels.phoneNumber, 'phoneNumberInput')}
        autoComplete="tel"
        keyboardType="phone-pad"
        mask="___-___-____"
        placeholder={placeholder.phoneNumber}
      />
      <FormText
        {...field('faxNumber', `${labels.fax} ${labels.optional}`, 'faxNumberInput')}
        keyboardType="number-pad"
      />
      <FormRefusal control={control} />
    </>
  );
}

import { PHONE_MASK } from '@core/format';
import { US_STATES_EN } from '@core/models';
import { FormSelect } from '@ui/form';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../contract';
import { FormCheckBox } from '../Form/FormChoices';
import { FormText } from '../Form/FormText';
import type { ContactForm } from './usePatientContactInformation';

export function PatientContactInformation({ form }: { form: ContactForm }) {
  const { metrics } = useClaimsContextOnly();
  const { control, texts } = form;
  const phone = {
    autoComplete: 'tel',
    control,
    keyboardType: 'phone-pad',
    mask: PHONE_MASK,
    placeholder: texts.phoneNumberPlaceHolder,
  } as const;

  return (
    <>
      <FormText
        {...phone}
        label={texts.primaryPhoneNumber}
        name="primaryPhoneNumber"
        testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.mobilePhoneNumber"
      />
      <FormText
        {...phone}
        label={texts.alternatePhoneNumber}
        name="alternatePhoneNumber"
        testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.homePhoneNumber"
      />
      <FormText
        autoCapitalize="none"
        control={control}
        keyboardType="email-address"
        label={texts.email}
        name="email"
        placeholder={texts.email}
        testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.email"
      />
      <FormCheckBox
        control={control}
        label={texts.saveAddressAndPhoneNumber}
        name="isContactInformationSaved"
        onPress={() => metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.REIMBURSEMENT_SAVE_PHONE_EMAIL_CHECKBOX)}
      />
      <FormSelect
        control={control}
        items={form.addressItems}
        label={texts.addressSelection}
        name="addressSelected"
        onValueChange={form.onAddressChange}
        placeholder={texts.addressplaceholder}
        testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.adressSelection"
      />
      {form.isAddressSelected && (
        <>
          <FormText
            control={control}
            label={texts.address}
            name="streetAddress"
            onChangeText={form.onAddressEdit}
            placeholder={texts.address}
            testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.streetAddress"
          />
          <FormText
            control={control}
            label={texts.city}
            name="city"
            onChangeText={form.onAddressEdit}
            placeholder={texts.cityPlaceHolder}
            testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.city"
          />
          <FormSelect
            control={control}
            items={US_STATES_EN}
            label={texts.state}
            name="state"
            onValueChange={form.onAddressEdit}
            pickerTitle={texts.statePlaceHolder}
            placeholder={texts.statePlaceHolder}
            testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.state"
          />
          <FormText
            control={control}
            keyboardType="number-pad"
            label={texts.zip}
            maxLength={5}
            name="zipCode"
            onChangeText={form.onAddressEdit}
            placeholder={texts.zipPlaceHolder}
            testID="claims.onlineClaimsSubmissionContactAndReimbursementInformation.zipCode"
          />
        </>
      )}
    </>
  );
}

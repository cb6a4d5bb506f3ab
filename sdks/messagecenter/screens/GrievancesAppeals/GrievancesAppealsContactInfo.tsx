/*
 * Draws the second step of a grievance or appeal: how to reach the member, whom the request is
 * for, and the reference details. useContactInfo owns the form and works out from the current
 * answers which fields are needed, and the fields here bind to it by name through the shared
 * control. Pressing on runs the schema's checks, and the answers are added to the shared request
 * only when these pass. The names must match the keys of the contact schema, or an error would
 * have no field to appear at.
 */
import { formatLabel, PHONE_MASK } from '@core/format';
import { MessageCenter } from '@core/models';
import { FormRefusal, FormSelect } from '@ui/form';

import { ShortInput } from '../../components/Input/ShortInput';
import { InfoButton } from './InfoButton';
import { Step } from './Step';
import { useContactInfo } from './useContactInfo';
import { useGrievanceRequest } from './useGrievanceRequest';

const { GrievanceFor, GrievancesAppealsContactType: ContactType } = MessageCenter;

export function GrievancesAppealsContactInfo() {
  const {
    texts: { contactInfo: labels },
    typeName,
  } = useGrievanceRequest();
  // The flags in needs follow the choices as they are made and mark the fields as required. The
  // schema decides on its own whether an answer is refused, so a change to one of these rules has
  // to be made in both places.
  const { control, needs, onContinuePress, onPersonChosen } = useContactInfo();
  const { authorizationReferenceNumber, contactSelect, personSelect, prescriptionName } = labels;

  // The deps of each select name the fields whose rules hang on its choice: a switch from phone to
  // email changes what phoneNumber and emailAddress must hold, and a switch to someone else makes
  // name required. The name field is only in the tree for someone else. Authorization and
  // prescription share one flag, since a pharmacy appeal needs both, while the claim number and
  // the doctor's name stay optional in each case.
  return (
    <Step header={labels.header} next={{ onPress: onContinuePress }} step={2}>
      <FormSelect
        control={control}
        deps={['emailAddress', 'phoneNumber']}
        doneText={contactSelect.done}
        items={[
          { label: contactSelect.options.email, value: ContactType.EMAIL },
          { label: contactSelect.options.phone, value: ContactType.PHONE },
        ]}
        label={contactSelect.label}
        name="contactType"
        placeholder={contactSelect.default}
        required
        testID="messagecenter.grievances.contactInfo.selectContactType"
      />
      <ShortInput
        autoComplete="tel"
        control={control}
        keyboardType="phone-pad"
        label={labels.phoneNumber.label}
        mask={PHONE_MASK}
        name="phoneNumber"
        placeholder={labels.phoneNumber.default}
        required={needs.phone}
        testID="messagecenter.grievances.contactInfo.phoneNumber"
      />
      <ShortInput
        autoCapitalize="none"
        autoComplete="email"
        control={control}
        keyboardType="email-address"
        label={labels.emailAddress.label}
        name="emailAddress"
        required={needs.email}
        testID="messagecenter.grievances.contactInfo.emailAddress"
      />
      <FormSelect
        control={control}
        deps={['name']}
        doneText={personSelect.done}
        items={[
          { label: personSelect.options.myself, value: GrievanceFor.MYSELF },
          { label: personSelect.options.someoneElse, value: GrievanceFor.SOMEONE_ELSE },
        ]}
        label={formatLabel(labels.whoFor, { requestType: typeName })}
        name="grievanceFor"
        onValueChange={onPersonChosen}
        placeholder={personSelect.default}
        required
        testID="messagecenter.grievances.contactInfo.personSelect"
      />
      {needs.name && (
        <ShortInput
          control={control}
          label={labels.anothersName.label}
          name="name"
          required
          testID="messagecenter.grievances.contactInfo.name"
        />
      )}
      <ShortInput
        accessoryEnd={<InfoButton {...authorizationReferenceNumber} />}
        control={control}
        label={authorizationReferenceNumber.title}
        name="authorization"
        required={needs.prescription}
        testID="messagecenter.grievances.contactInfo.authorization"
      />
      <ShortInput
        control={control}
        label={labels.claimNumber.label}
        name="claimNumber"
        testID="messagecenter.grievances.contactInfo.claimsNumber"
      />
      <ShortInput
        accessoryEnd={<InfoButton {...prescriptionName} />}
        control={control}
        label={prescriptionName.title}
        name="prescription"
        required={needs.prescription}
        testID="messagecenter.grievances.contactInfo.prescription"
      />
      <ShortInput
        control={control}
        label={labels.doctorsName.label}
        name="doctorName"
        testID="messagecenter.grievances.contactInfo.doctorsName"
      />
      <FormRefusal control={control} />
    </Step>
  );
}

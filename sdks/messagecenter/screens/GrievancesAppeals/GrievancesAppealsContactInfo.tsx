import { useState } from 'react';

import { formatLabel } from '@core/format';
import { Icon, MessageCenter } from '@core/models';
import { Drawer, Text, Touchable } from '@ui';

import { FormSelect, FormText } from '../../components/Input/FormFields';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { Step } from './Step';
import { useContactInfo } from './useContactInfo';
import { useGrievanceRequest } from './useGrievanceRequest';

const { GrievanceFor, GrievancesAppealsContactType: ContactType } = MessageCenter;

const TEST_ID = 'messagecenter.grievances.contactInfo';

/** Opens a drawer that says where to find what a field asks for. */
function InfoButton({ body, linkLabel, title }: Record<'body' | 'linkLabel' | 'title', string>) {
  const { getIcon, styles } = useMessageCenterContextOnly();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable aria-label={linkLabel} onPress={() => setIsOpen(true)} style={styles.grievancesAppeals.infoButton}>
        {getIcon(Icon.INFO, { style: styles.grievancesAppeals.infoIcon })}
      </Touchable>
      <Drawer onRequestClose={() => setIsOpen(false)} title={title} visible={isOpen}>
        <Text style={styles.page.section}>{body}</Text>
      </Drawer>
    </>
  );
}

export function GrievancesAppealsContactInfo() {
  const {
    texts: { contactInfo: labels },
    typeName,
  } = useGrievanceRequest();
  const { control, needs, onContinuePress, onPersonChosen } = useContactInfo();
  const { authorizationReferenceNumber, contactSelect, personSelect, prescriptionName } = labels;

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
        testID={`${TEST_ID}.selectContactType`}
      />
      <FormText
        autoComplete="tel"
        control={control}
        keyboardType="phone-pad"
        label={labels.phoneNumber.label}
        mask="(___) ___-____"
        name="phoneNumber"
        placeholder={labels.phoneNumber.default}
        required={needs.phone}
        testID={`${TEST_ID}.phoneNumber`}
      />
      <FormText
        autoCapitalize="none"
        autoComplete="email"
        control={control}
        keyboardType="email-address"
        label={labels.emailAddress.label}
        name="emailAddress"
        required={needs.email}
        testID={`${TEST_ID}.emailAddress`}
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
        onChosen={onPersonChosen}
        placeholder={personSelect.default}
        required
        testID={`${TEST_ID}.personSelect`}
      />
      {needs.name && (
        <FormText control={control} label={labels.anothersName.label} name="name" required testID={`${TEST_ID}.name`} />
      )}
      <FormText
        accessoryEnd={<InfoButton {...authorizationReferenceNumber} />}
        control={control}
        label={authorizationReferenceNumber.title}
        name="authorization"
        required={needs.prescription}
        testID={`${TEST_ID}.authorization`}
      />
      <FormText
        control={control}
        label={labels.claimNumber.label}
        name="claimNumber"
        testID={`${TEST_ID}.claimsNumber`}
      />
      <FormText
        accessoryEnd={<InfoButton {...prescriptionName} />}
        control={control}
        label={prescriptionName.title}
        name="prescription"
        required={needs.prescription}
        testID={`${TEST_ID}.prescription`}
      />
      <FormText
        control={control}
        label={labels.doctorsName.label}
        name="doctorName"
        testID={`${TEST_ID}.doctorsName`}
      />
    </Step>
  );
}

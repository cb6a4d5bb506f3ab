/*
 * Lays out the report form in a full-screen drawer. The hook owns the values, the validation and
 * the sending, while the inputs are tied to it through control and their names. Those names have
 * to match the keys of the schema and of the default values, or an input would be left out of the
 * validated report.
 */
import { PHONE_MASK } from '@core/format';
import { Drawer, InlineAlert, Text } from '@ui';
import { FormInput } from '@ui/form';

import { RepresentativeNotice } from '../RepresentativeNotice/RepresentativeNotice';
import { useReportIncorrectDataForm } from './useReportIncorrectDataForm';

interface ReportIncorrectDataFormProps {
  onRequestClose: () => void;
  visible: boolean;
}

/** Takes down what is wrong with a provider's record. What was typed outlasts a failure, and the drawer. */
export function ReportIncorrectDataForm({ onRequestClose, visible }: ReportIncorrectDataFormProps) {
  // The same callback serves a close by the member and the close after a successful send. The hook
  // runs whether or not the drawer is visible, which is what keeps the values between openings.
  const form = useReportIncorrectDataForm(onRequestClose);
  const { content, control, styles, testId } = form;

  // A failure is told inside the drawer, since it stays open then. The e-mail address is the one
  // input not marked required, in step with the schema, which accepts an empty one.
  return (
    <Drawer
      buttons={[
        {
          disabled: form.isSendDisabled,
          loading: form.isSending,
          onPress: form.onSendPress,
          testID: testId`send`,
          title: content.send,
        },
      ]}
      onRequestClose={onRequestClose}
      showFullScreen
      title={content.title}
      visible={visible}
    >
      <RepresentativeNotice />
      {form.hasFailed && <InlineAlert type="error">{content.failed}</InlineAlert>}
      <Text style={styles.header}>{content.description}</Text>
      <FormInput
        autoComplete="given-name"
        control={control}
        label={content.firstName}
        name="firstName"
        required
        testID={testId`firstName`}
      />
      <FormInput
        autoComplete="family-name"
        control={control}
        label={content.lastName}
        name="lastName"
        required
        testID={testId`lastName`}
      />
      <FormInput
        autoCapitalize="none"
        autoComplete="email"
        control={control}
        keyboardType="email-address"
        label={content.emailAddress}
        name="emailAddress"
        testID={testId`emailAddress`}
      />
      <FormInput
        autoComplete="tel"
        control={control}
        keyboardType="phone-pad"
        label={content.phoneNumber}
        mask={PHONE_MASK}
        name="phoneNumber"
        required
        testID={testId`phoneNumber`}
      />
      <FormInput
        control={control}
        label={content.correctedInformation}
        multiline
        name="correctedInformation"
        required
        style={styles.incorrectInformationInput}
        testID={testId`correctedInformation`}
      />
    </Drawer>
  );
}

import { View } from 'react-native';

import { formatPhoneNumber } from '@core/format';
import { MessageCenter } from '@core/models';
import { Card, InlineAlert, Text } from '@ui';

import { SendingOverlay } from '../../components/SendingOverlay';
import { Screen } from '../../contract';
import { useSend } from '../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { Disclaimer, Step } from './Step';
import { useGrievanceRequest } from './useGrievanceRequest';

export function GrievancesAppealsPreview() {
  const { content, messageCenterService, setState } = useMessageCenterContextOnly();
  const { navigation, request, styles, texts } = useGrievanceRequest();
  const { send, status } = useSend('Failed to send a grievance or appeal');
  const { contactInfo, preview } = texts;
  const { contactType, requestType, topic } = request;

  async function submit() {
    if (
      !topic ||
      !(await send(() => messageCenterService.composeMessage({ grievancesAppeals: request, subject: topic })))
    )
      return;
    setState({ grievancesAppealsSuccessType: requestType });
    navigation.popTo(Screen.SUMMARY);
  }

  const { email, phone } = contactInfo.contactSelect.options;
  const answers = [
    [preview.type, requestType && texts.types[requestType].name],
    [preview.topic, topic?.name],
    [preview.title, request.title],
    [contactInfo.contactSelect.label, contactType === MessageCenter.GrievancesAppealsContactType.PHONE ? phone : email],
    [contactInfo.phoneNumber.label, request.phoneNumber && formatPhoneNumber(request.phoneNumber, '($1) $2-$3')],
    [contactInfo.emailAddress.label, request.emailAddress],
    [preview.onBehalfOf, request.name],
    [contactInfo.authorizationReferenceNumber.title, request.authorization],
    [contactInfo.claimNumber.label, request.claimNumber],
    [contactInfo.prescriptionName.title, request.prescription],
    [contactInfo.doctorsName.label, request.doctorName],
    [preview.details, request.details],
  ].filter(([, answer]) => answer);

  return (
    <View style={styles.page.container}>
      <Step header={preview.header} next={{ onPress: () => void submit(), title: preview.submit }} step={4}>
        <Card flat styles={{ container: styles.grievancesAppeals.answers }}>
          {answers.map(([label, answer]) => (
            <View key={label}>
              <Text caption style={styles.page.secondary}>
                {label}
              </Text>
              <Text>{answer}</Text>
            </View>
          ))}
        </Card>
        <Disclaimer />
        {status === 'failed' && <InlineAlert type="error">{content.common.sendFailed}</InlineAlert>}
      </Step>
      {status === 'sending' && <SendingOverlay />}
    </View>
  );
}

/*
 * Prepares the answers for the preview and submits the request. Sending may outlast the screen, so
 * submit looks again at where the member is once it has finished. Success leads back to the
 * summary, a failure seen on this screen stays here with its status, and a failure after leaving
 * keeps the request for another try.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { formatPhoneNumber } from '@core/format';
import { useIsMounted } from '@core/hooks';
import { MessageCenter } from '@core/models';

import { type MessageCenterParamList, Screen } from '../../contract';
import { useSend } from '../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useGrievanceRequest } from './useGrievanceRequest';

export function useGrievancesAppealsPreview() {
  const { content, messageCenterService, setState, state } = useMessageCenterContextOnly();
  const navigation = useNavigation<NativeStackNavigationProp<MessageCenterParamList>>();
  const { request, styles, texts } = useGrievanceRequest();
  const isMounted = useIsMounted();
  const { send, status } = useSend('Failed to send a grievance or appeal', {
    failed: content.summary.grievanceNotSentMessage,
    unsettled: content.summary.grievanceUnsettledMessage,
  });
  const { contactInfo, preview } = texts;
  const { contactType, requestType, topic } = request;

  async function submit() {
    // The topic is the subject of the message, so nothing is sent without one.
    if (!topic) return;
    const { grievance } = state;
    // Noted before the wait, to tell later which screens were already open when the sending began.
    const opened = navigation.getState().routes;
    const isSent = await send(() =>
      grievance.whileSent(() => messageCenterService.composeMessage({ grievancesAppeals: request, subject: topic })),
    );
    // Three outcomes: a sent request records its type for the summary, an unsent one with this
    // screen still mounted ends here and leaves the alert to the status, and an unsent one after
    // the member has left is stored as unsentGrievance, from which the overview resumes.
    if (isSent) setState({ grievancesAppealsSuccessType: requestType });
    else if (isMounted.current) return;
    else setState({ unsentGrievance: { grievance, grievancesAppealsRequest: request } });
    // Also from a step to which the member has gone back meanwhile, or they would not hear of it. What they have opened
    // since stays.
    const { index, routes } = navigation.getState();
    // If the member went back from the preview to the contact step, that route's key is among
    // those noted and the stack returns to the summary. A screen opened during the sending has a
    // new key and is left in place.
    if (opened.some(({ key }) => key === routes[index]?.key)) navigation.popTo(Screen.SUMMARY);
  }

  const { email, phone } = contactInfo.contactSelect.options;
  // Pairs each label with its answer in the order shown. The filter drops empty and undefined
  // answers, so optional fields left blank take no row. The phone number was stored as bare digits
  // and is formatted again for reading.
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

  return { answers, content, onSubmitPress: () => void submit(), preview, status, styles };
}
